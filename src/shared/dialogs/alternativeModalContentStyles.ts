import { StyleSheet } from 'react-native';

import { velmoraTextFont } from '@/base/look/velmoraTextFont';
import { scaleFontSize, scaleVertical } from '@packages/scaling';

/** For the texts inside an `AlternativeModal`. */
export const alternativeModalContentStyles = StyleSheet.create({
  modalHeaderText: {
    ...velmoraTextFont.VelmoraSansHeadMedium,
    fontSize: scaleFontSize(22),
    lineHeight: scaleFontSize(28),
  },
  modalText: {
    ...velmoraTextFont.VelmoraSansTextRegular,
    marginTop: scaleVertical(12),
    marginBottom: 0,
    fontSize: scaleFontSize(16),
    lineHeight: scaleFontSize(21),
  },
});
