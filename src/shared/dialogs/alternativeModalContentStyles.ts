import { StyleSheet } from 'react-native';

import { TEXT_LOOKS } from '@/base/look/TEXT_LOOKS';
import { scaleFontSize, scaleVertical } from '@packages/scaling';

/** For the texts inside an `AlternativeModal`. */
export const alternativeModalContentStyles = StyleSheet.create({
  modalHeaderText: TEXT_LOOKS.dialogTitle,
  modalText: {
    ...TEXT_LOOKS.text,
    marginTop: scaleVertical(12),
    marginBottom: 0,
    lineHeight: scaleFontSize(21),
  },
});
