import { StyleSheet } from 'react-native';

import type { APP_COLORS } from '../APP_COLORS';
import type { APP_FONTS } from '../APP_FONTS';
import { scaleFontSizeUIKit, scaleHorizontalUIKit } from '../scaling';

export const HEADER_ICON = scaleHorizontalUIKit(24);

export const getHeaderStyle = ({ BLACK }: typeof APP_COLORS, fonts: typeof APP_FONTS) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      width: '100%',
      height: scaleHorizontalUIKit(50),
      paddingHorizontal: scaleHorizontalUIKit(12),
    },
    title: {
      flex: 1,
      fontFamily: fonts.VELMORA_SANS_HEAD_MEDIUM,
      fontSize: scaleFontSizeUIKit(12),
      color: BLACK,
    },
  });
