/*
 * Draws a document as a picture with an underlined-style caption, both inside one touchable, so a
 * press on either calls onPress. The caption comes from the locale key; the picture is the same
 * for every document.
 */
import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { Touchable } from '@/shared/buttons/Touchable';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import type { LocaleKey } from '@packages/localisation';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';

import { AgreementPicture } from './AgreementPicture';

type AgreementDocumentProps = { locale: LocaleKey; onPress: () => void };

export const AgreementDocument = ({ locale, onPress }: AgreementDocumentProps) => (
  <Touchable style={styles.document} onPress={onPress}>
    <View style={styles.picture}>
      <AgreementPicture />
    </View>
    <TextVelmora
      look="secondLine"
      locale={locale}
      color={APP_COLORS.VELMORA_BLUE}
      position="center"
      decoration
    />
  </Touchable>
);

/**
 * `flex: 1` gives neighbours in a row equal widths. The fixed width with aspectRatio 1 makes the
 * square that the picture, sized at 100%, needs around it.
 */
const styles = StyleSheet.create({
  document: { flex: 1, alignItems: 'center', gap: scaleVertical(12) },
  picture: { width: scaleHorizontal(104), aspectRatio: 1 },
});
