/*
 * Maps font constants to the names that styles must use, since platforms know the same face under
 * different names. The choice is made once, when the module loads, and the browser takes the
 * Android names because IS_ANDROID is true there.
 */
import { IS_ANDROID } from '@packages/scaling';

/** The name under which the system knows a face: iOS by the font's own name, the others by the file's. */
const face = (android: string, ios: string) => (IS_ANDROID ? android : ios);

/**
 * compact('Bold') gives SF-Compact-Display-Bold on Android and SFCompactDisplay-Bold on iOS.
 */
const compact = (weight: string) => face(`SF-Compact-Display-${weight}`, `SFCompactDisplay-${weight}`);
const pro = (weight: string) => face(`SF-Pro-Display-${weight}`, `SFProDisplay-${weight}`);

/**
 * The weight is part of the name, so each weight has its own entry. The Velmora faces are written
 * out because their iOS names follow no one pattern: Medium loses its hyphen in the Head family
 * only, and Regular loses the weight in both.
 */
export const APP_FONTS = {
  SF_COMPACT_DISPLAY_BLACK: compact('Black'),
  SF_COMPACT_DISPLAY_REGULAR: compact('Regular'),
  SF_COMPACT_DISPLAY_LIGHT: compact('Light'),
  SF_COMPACT_DISPLAY_MEDIUM: compact('Medium'),
  SF_COMPACT_DISPLAY_THIN: compact('Thin'),
  SF_COMPACT_DISPLAY_HEAVY: compact('Heavy'),
  SF_COMPACT_DISPLAY_ULTRALIGHT: compact('Ultralight'),
  SF_COMPACT_DISPLAY_BOLD: compact('Bold'),
  SF_COMPACT_DISPLAY_SEMIBOLD: compact('Semibold'),
  SF_PRO_DISPLAY_BLACK: pro('Black'),
  SF_PRO_DISPLAY_REGULAR: pro('Regular'),
  SF_PRO_DISPLAY_LIGHT: pro('Light'),
  SF_PRO_DISPLAY_MEDIUM: pro('Medium'),
  SF_PRO_DISPLAY_THIN: pro('Thin'),
  SF_PRO_DISPLAY_HEAVY: pro('Heavy'),
  SF_PRO_DISPLAY_ULTRALIGHT: pro('Ultralight'),
  SF_PRO_DISPLAY_BOLD: pro('Bold'),
  SF_PRO_DISPLAY_SEMIBOLD: pro('Semibold'),
  VELMORA_SANS_HEAD_BOLD: 'VelmoraSansHead-Bold',
  VELMORA_SANS_HEAD_LIGHT: 'VelmoraSansHead-Light',
  VELMORA_SANS_HEAD_MEDIUM: face('VelmoraSansHead-Medium', 'VelmoraSansHeadMedium'),
  VELMORA_SANS_HEAD_REGULAR: face('VelmoraSansHead-Regular', 'VelmoraSansHead'),
  VELMORA_SANS_TEXT_BOLD: 'VelmoraSansText-Bold',
  VELMORA_SANS_TEXT_BOLD_ITALIC: 'VelmoraSansText-BoldItalic',
  VELMORA_SANS_TEXT_ITALIC: 'VelmoraSansText-Italic',
  VELMORA_SANS_TEXT_MEDIUM: 'VelmoraSansText-Medium',
  VELMORA_SANS_TEXT_MEDIUM_ITALIC: 'VelmoraSansText-MediumItalic',
  VELMORA_SANS_TEXT_REGULAR: face('VelmoraSansText-Regular', 'VelmoraSansText'),
};
