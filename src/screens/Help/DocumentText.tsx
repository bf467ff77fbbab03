/*
 * Lays out a document's title and text on a page, or a grey icon with a message when there is no
 * text. Doc and DocAsync both end here.
 */
import FileText from 'lucide-react-native/icons/file-text';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { Icon } from '@/shared/Icon';
import { EmptyList } from '@/shared/pages/EmptyList';
import { Page } from '@/shared/pages/Page';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';

/** Each is a locale key or a ready text, which is shown as it stands. */
type DocumentTextProps = { title?: string; text?: string };

export function DocumentText({ title, text }: DocumentTextProps) {
  const { getLocale } = useLocale();
  // A missing title is passed on without a lookup. An empty text counts as missing, just like
  // undefined.
  return (
    <Page titleText={title && getLocale(title)}>
      {text ? (
        <TextVelmora look="caption" lineHeight={20} locale={text} />
      ) : (
        <EmptyList
          image={<Icon of={FileText} size={61} color={APP_COLORS.GREY} />}
          locale="document_is_empty"
        />
      )}
    </Page>
  );
}
