/*
 * Puts one translated text on a padded, rounded card. The look and line height are fixed here, so
 * a caller chooses nothing but the text.
 */
import { StyleSheet } from 'react-native';

import { Quiet } from '@/shared/cards/Quiet';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import type { LocaleKey } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

/** A hint that nobody should miss. */
export const TextBox = ({ locale }: { locale: LocaleKey }) => (
  <Quiet style={styles.box}>
    <TextVelmora look="text" lineHeight={24} locale={locale} />
  </Quiet>
);

const styles = StyleSheet.create({
  box: { padding: scaleHorizontal(16), borderRadius: scaleHorizontal(8) },
});
