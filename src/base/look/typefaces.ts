/*
 * Settles the names of the faces once, at load, by platform. The same constants serve as keys when
 * the fonts are loaded and as `fontFamily` in the text styles, so a name written out by hand
 * elsewhere could miss the loaded font.
 */
import { IS_IOS } from '@packages/scaling';

/** The name under which the system knows a face: iOS by the font's own name, the others by the file's. */
const face = (ios: string, android: string) => (IS_IOS ? ios : android);

export const VelmoraSansHeadBold = face('VelmoraSansHead-Bold', 'VelmoraSansHeadBold');
export const VelmoraSansHeadLight = face('VelmoraSansHead-Light', 'VelmoraSansHeadLight');
export const VelmoraSansHeadMedium = 'VelmoraSansHeadMedium';
/**
 * On iOS the regular face has no suffix; the UI kit's 'VelmoraSansHead-Regular' is loaded as a
 * separate name.
 */
export const VelmoraSansHeadRegular = face('VelmoraSansHead', 'VelmoraSansHeadRegular');
export const VelmoraSansTextBold = face('VelmoraSansText-Bold', 'VelmoraSansTextBold');
export const VelmoraSansTextBoldItalic = face('VelmoraSansText-BoldItalic', 'VelmoraSansTextBoldItalic');
export const VelmoraSansTextItalic = face('VelmoraSansText-Italic', 'VelmoraSansTextItalic');
export const VelmoraSansTextMedium = face('VelmoraSansText-Medium', 'VelmoraSansTextMedium');
export const VelmoraSansTextMediumItalic = face(
  'VelmoraSansText-MediumItalic',
  'VelmoraSansTextMediumItalic',
);
export const VelmoraSansTextRegular = face('VelmoraSansText', 'VelmoraSansTextRegular');
