/*
 * Describes the update screen as plain data, which the update package takes as its design: layout,
 * picture, texts and buttons. Fonts and colours come from the application's own look. The sizes go
 * through the scaling helpers once, when the module is loaded, so the object keeps those numbers
 * for as long as the application runs.
 */
import { APP_COLORS } from '@/base/look/APP_COLORS';
import { styles } from '@/base/look/styles';
import { velmoraTextFont } from '@/base/look/velmoraTextFont';
import { scaleFontSize, scaleHorizontal, scaleVertical } from '@packages/scaling';
import type { UpdateDesign } from '@packages/update';

/**
 * Shared by both buttons, which keeps them equally high. The height is scaled like a font, not
 * like a vertical distance, so it stays in step with the label: 48 against a line height of 24,
 * both through `scaleFontSize`.
 */
const container = { height: scaleFontSize(48) };

/** This application's look of the update screen. */
export const customDesign: UpdateDesign = {
  rootStyle: styles.fill,
  containerStyle: {
    flex: 1,
    justifyContent: 'flex-start',
    paddingHorizontal: scaleHorizontal(20),
    paddingTop: scaleVertical(80),
    paddingBottom: scaleVertical(20),
  },
  contentStyle: { paddingHorizontal: 0 },
  buttonsContainerStyle: { paddingHorizontal: 0, marginTop: scaleVertical(20) },
  mainImageStyle: { flex: 1, width: '100%', marginTop: scaleVertical(20) },
  text: {
    header: {
      ...velmoraTextFont.VelmoraSansHeadMedium,
      fontSize: scaleFontSize(18),
      lineHeight: scaleFontSize(24),
      color: APP_COLORS.BLACK,
    },
    title: {
      ...velmoraTextFont.VelmoraSansHeadRegular,
      fontSize: scaleFontSize(24),
      lineHeight: scaleFontSize(30),
      color: APP_COLORS.BLACK,
    },
    description: {
      ...velmoraTextFont.VelmoraSansTextRegular,
      fontSize: scaleFontSize(16),
      lineHeight: scaleFontSize(20),
      color: APP_COLORS.BLACK,
    },
  },
  button: {
    primary: {
      container,
      text: {
        ...velmoraTextFont.VelmoraSansHeadMedium,
        fontSize: scaleFontSize(18),
        lineHeight: scaleFontSize(24),
        color: APP_COLORS.WHITE,
      },
    },
    secondary: {
      container,
      text: {
        ...velmoraTextFont.VelmoraSansHeadRegular,
        fontSize: scaleFontSize(18),
        lineHeight: scaleFontSize(24),
      },
    },
  },
};
