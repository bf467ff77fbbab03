import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { Paragraph } from '@/shared/texts/Paragraph';
import { Touchable } from '@/shared/buttons/Touchable';
import type { TextKey } from '@packages/localisation';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';

import { AgreementPicture } from './AgreementPicture';

type AgreementDocumentProps<Key extends string> = { locale: TextKey<Key>; onPress: () => void };

export const AgreementDocument = <Key extends string>({ locale, onPress }: AgreementDocumentProps<Key>) => (
  <Touchable style={styles.document} onPress={onPress}>
    <View style={styles.picture}>
      <AgreementPicture />
    </View>
    <Paragraph locale={locale} size={14} color={APP_COLORS.VELMORA_BLUE} position="center" decoration />
  </Touchable>
);

const styles = StyleSheet.create({
  document: { flex: 1, alignItems: 'center', gap: scaleVertical(12) },
  picture: { width: scaleHorizontal(104), aspectRatio: 1 },
});
