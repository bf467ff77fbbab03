/*
 * Builds one running sentence out of locale pieces, two of which are links that open a document.
 * The links are texts within a text, so they wrap with the words around them. A press on a link
 * goes to that link; a press elsewhere goes to `onPress`.
 */
import { StyleSheet } from 'react-native';

import { DOCUMENTS } from '@/base/documents';
import type { DocumentLink } from '@/base/documents';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';
import type { TextKey } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';
import { links } from '@platform/links';

type ConsentTextProps = {
  /** The words beside the box were pressed, outside the links. */
  onPress: () => void;
};

/** What the customer agrees to, with links to both documents. */
export function ConsentText({ onPress }: ConsentTextProps) {
  const { getLocale } = useLocale();
  // JSX drops the line breaks between the pieces. Only the space before the last link is added
  // here, so any other must be part of the translations.
  return (
    <TextVelmora look="secondLine" accessibilityRole="text" style={styles.text} onPress={onPress}>
      {getLocale('enter_phone_next_text_pt1')}
      <DocumentWords locale="enter_phone_next_text_pt2" document={DOCUMENTS.CONSENT_URL} />
      {getLocale('enter_phone_next_text_pt3')}{' '}
      <DocumentWords locale="user_agreement_inline" document={DOCUMENTS.AGREEMENT_URL} />
    </TextVelmora>
  );
}

/**
 * `Key` is inferred from the `locale` given, so each link is checked against its own key.
 */
type DocumentWordsProps<Key extends string> = { locale: TextKey<Key>; document: DocumentLink };

const DocumentWords = <Key extends string>({ locale, document }: DocumentWordsProps<Key>) => (
  <TextVelmora
    look="secondLine"
    locale={locale}
    accessibilityRole="link"
    color={APP_COLORS.VELMORA_BLUE}
    decoration
    onPress={() => links.open(document.url)}
  />
);

// The first line stands beside the middle of the box.
const styles = StyleSheet.create({ text: { flex: 1, marginTop: scaleHorizontal(4) } });
