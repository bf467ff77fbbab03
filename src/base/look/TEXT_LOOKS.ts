import type { TextStyle } from 'react-native';

import { scaleFontSize, scaleHorizontal } from '@packages/scaling';

import { velmoraTextFont } from './velmoraTextFont';
import type { TextFontKey } from './velmoraTextFont';

/** Letters and their lines both grow with the window's width, so that they never drift apart. */
const look = (font: TextFontKey, size: number, lineHeight: number, more?: TextStyle): TextStyle => ({
  ...velmoraTextFont[font],
  fontSize: scaleFontSize(size),
  lineHeight: scaleFontSize(lineHeight),
  ...more,
});

/** How the application's texts look: `<TextVelmora look="pageTitle" …>`. */
export const TEXT_LOOKS = {
  /** On a banner, and the sum that is paid now. */
  bannerTitle: look('VelmoraSansHeadBold', 28, 34),
  /** The title of a page, the name of a car. */
  pageTitle: look('VelmoraSansHeadBold', 24, 30),
  dialogTitle: look('VelmoraSansHeadMedium', 22, 28),
  /** The title of a part of a page. */
  blockTitle: look('VelmoraSansHeadBold', 20, 24),
  price: look('VelmoraSansHeadBold', 20, 24),
  /** Title or price on a card that is half as wide as the page. */
  cardTitle: look('VelmoraSansHeadBold', 16, 20),
  button: look('VelmoraSansHeadMedium', 16, 20),
  headerTitle: look('VelmoraSansHeadRegular', 16, 20),
  /** Running text. */
  text: look('VelmoraSansTextRegular', 16, 22),
  /** Values, and whatever decides in running text. */
  textStrong: look('VelmoraSansTextMedium', 16, 22),
  /** What explains: second lines, parameters. */
  secondLine: look('VelmoraSansTextRegular', 14, 20),
  /** The smallest sentences and links. */
  caption: look('VelmoraSansTextRegular', 12, 16),
  /** On a pill. Its number is bold. */
  pill: look('VelmoraSansTextRegular', 11, 24),
  /** In capitals above a value. */
  label: look('VelmoraSansTextRegular', 10, 12, {
    letterSpacing: scaleHorizontal(0.4),
    textTransform: 'uppercase',
  }),
};

export type TextLook = keyof typeof TEXT_LOOKS;
