/*
 * Builds one style sheet when the module is first loaded, so the scaled sizes are worked out once
 * and stay fixed afterwards. The text styles spread a face first, which brings family, weight and
 * slant but no size, and then add their own size and colour. The card's vertical margins and
 * paddings are scaled by 'width' just like the horizontal ones, which keeps their proportions.
 */
import { StyleSheet } from 'react-native';

import { scale, scaleFontSize, scaleHorizontal } from '@packages/scaling';

import { APP_COLORS } from './APP_COLORS';
import { velmoraTextFont } from './velmoraTextFont';

/**
 * Both header sides share this object, so their widths stay equal. `as const` keeps 'center' a
 * literal; widened to string, it would not fit the style types.
 */
const headerButton = {
  width: scaleHorizontal(60),
  height: '100%',
  alignItems: 'center',
  justifyContent: 'center',
} as const;

/** Shared by the compact dialog (`ModalVC`), the headers and the root view. */
export const styles = StyleSheet.create({
  touchableStyle: {
    width: '100%',
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: APP_COLORS.VELMORA_MAIN_TEXT_LIGHT,
  },
  viewStyle: {
    flexDirection: 'column',
    margin: scale(16, 'width'),
    paddingTop: scale(32, 'width'),
    paddingHorizontal: scale(32, 'width'),
    paddingBottom: scale(24, 'width'),
    borderRadius: scale(8, 'width'),
    backgroundColor: APP_COLORS.WHITE,
  },
  buttonStyle: { marginTop: scale(20, 'width') },
  cancelBtnStyle: {
    ...velmoraTextFont.VelmoraSansTextRegular,
    alignSelf: 'center',
    marginTop: 20,
    fontSize: scaleFontSize(14),
    color: APP_COLORS.VELMORA_BLUE,
    textDecorationLine: 'underline',
  },
  buttonText: {
    ...velmoraTextFont.VelmoraSansTextBold,
    fontSize: scaleFontSize(16),
    color: APP_COLORS.VELMORA_BLUE,
  },
  messageText: {
    ...velmoraTextFont.VelmoraSansHeadRegular,
    fontSize: scaleFontSize(16),
    lineHeight: scaleFontSize(22),
    color: APP_COLORS.DARK_BLUE,
  },
  titleText: {
    ...velmoraTextFont.VelmoraSansHeadBold,
    marginBottom: scale(16, 'width'),
    fontSize: scaleFontSize(22),
    lineHeight: scaleFontSize(22),
    color: APP_COLORS.DARK_BLUE,
  },
  backButton: headerButton,
  rightButton: headerButton,
  fill: { flex: 1 },
});
