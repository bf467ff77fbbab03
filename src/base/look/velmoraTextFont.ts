/*
 * Turns each face name into a style that can be spread into a text style. On iOS the bold italic
 * keeps '700' and 'italic'; elsewhere both become 'normal', because the family name already
 * selects that face. They are written out, not omitted, so spreading an entry also clears a weight
 * or slant set before it. Only `default` brings a size and a colour too.
 */
import type { TextStyle } from 'react-native';

import { IS_IOS, scaleFontSize } from '@packages/scaling';

import { APP_COLORS } from './APP_COLORS';
import * as typefaces from './typefaces';

/** Only iOS picks a face by weight and slant; elsewhere the face's name says it all. */
const face = (
  fontFamily: string,
  fontWeight: '300' | '400' | '500' | '700',
  fontStyle: 'normal' | 'italic' = 'normal',
): FontEntry => ({
  fontFamily,
  fontWeight: IS_IOS ? fontWeight : 'normal',
  fontStyle: IS_IOS ? fontStyle : 'normal',
});

/**
 * `Required` keeps the three fields together: a face without one would let an earlier style's
 * value show through.
 */
export type FontEntry = Required<Pick<TextStyle, 'fontFamily' | 'fontWeight' | 'fontStyle'>>;

/** A style for each face. Styles of texts begin with one: `{ ...velmoraTextFont.VelmoraSansHeadBold, … }`. */
export const velmoraTextFont = {
  default: {
    ...face(typefaces.VelmoraSansTextRegular, '400'),
    fontSize: scaleFontSize(14),
    color: APP_COLORS.MAIN_DARK,
  },
  VelmoraSansTextRegular: face(typefaces.VelmoraSansTextRegular, '400'),
  VelmoraSansHeadBold: face(typefaces.VelmoraSansHeadBold, '700'),
  VelmoraSansHeadLight: face(typefaces.VelmoraSansHeadLight, '300'),
  VelmoraSansHeadMedium: face(typefaces.VelmoraSansHeadMedium, '500'),
  VelmoraSansHeadRegular: face(typefaces.VelmoraSansHeadRegular, '400'),
  VelmoraSansTextBold: face(typefaces.VelmoraSansTextBold, '700'),
  VelmoraSansTextBoldItalic: face(typefaces.VelmoraSansTextBoldItalic, '700', 'italic'),
  VelmoraSansTextItalic: face(typefaces.VelmoraSansTextItalic, '400', 'italic'),
  VelmoraSansTextMedium: face(typefaces.VelmoraSansTextMedium, '500'),
  VelmoraSansTextMediumItalic: face(typefaces.VelmoraSansTextMediumItalic, '500', 'italic'),
};

/**
 * Follows the record's keys, `default` included, so a new face is accepted without a change here.
 */
export type TextFontKey = keyof typeof velmoraTextFont;
