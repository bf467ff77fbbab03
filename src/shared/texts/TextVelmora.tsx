import { Text } from 'react-native';
import type { TextProps, TextStyle } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { ACTIVE_OPACITY_DEFAULT } from '@/base/look/defaults';
import { velmoraTextFont } from '@/base/look/velmoraTextFont';
import type { TextFontKey } from '@/base/look/velmoraTextFont';
import { useLocale } from '@packages/localisation';
import type { TextKey } from '@packages/localisation';
import { IS_IOS, scaleFontSize, scaleLineHeight } from '@packages/scaling';

import { useTextPress } from './useTextPress';

export type TextVelmoraProps<Key extends string = string> = TextProps & {
  /** The key of the shown text. Children, when there are any, are shown instead. */
  locale?: TextKey<Key>;
  /** An empty one leaves the typeface to `style`. */
  font?: TextFontKey | '';
  size?: number;
  color?: TextStyle['color'];
  position?: 'left' | 'center' | 'right';
  /** Underlines the text. */
  decoration?: boolean;
  lineHeight?: number;
  /** Scales `size` as lines are scaled: with the height of the window. */
  fontScaleAnother?: boolean;
  /** Scales `lineHeight` as letters are scaled: with the width of the window. */
  lineScaleAnother?: boolean;
  upperCase?: boolean;
};

/** Text in the maker's typeface, a link with `onPress`. Sizes are those of the design and grow with the window. */
export function TextVelmora<Key extends string>({
  locale,
  children,
  font = 'default',
  size,
  color = APP_COLORS.MAIN_DARK,
  position,
  decoration,
  lineHeight,
  fontScaleAnother,
  lineScaleAnother,
  upperCase,
  style,
  ...rest
}: TextVelmoraProps<Key>) {
  const { text } = useLocale<Key>(locale);
  const press = useTextPress(rest.onPress);
  const scaleSize = fontScaleAnother ? scaleLineHeight : scaleFontSize;
  const scaleLine = lineScaleAnother ? scaleFontSize : scaleLineHeight;
  return (
    <Text
      {...press.handlers}
      {...rest}
      style={[
        font && velmoraTextFont[font],
        size ? { fontSize: scaleSize(size) } : null,
        { color },
        position && { textAlign: position },
        decoration && { textDecorationLine: 'underline' },
        lineHeight ? { lineHeight: scaleLine(lineHeight) } : null,
        upperCase && { textTransform: 'uppercase' },
        style,
        font && nameDecides,
        press.isPressed && { opacity: ACTIVE_OPACITY_DEFAULT },
      ]}
    >
      {children ?? text}
    </Text>
  );
}

/** Outside iOS each weight is a typeface of its own: a weight on top of it would thicken the letters again. */
const nameDecides = !IS_IOS && ({ fontStyle: 'normal', fontWeight: 'normal' } as const);
