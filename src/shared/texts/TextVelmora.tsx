import type { ReactNode } from 'react';
import { Text } from 'react-native';
import type { TextProps, TextStyle } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { ACTIVE_OPACITY_DEFAULT } from '@/base/look/defaults';
import { TEXT_LOOKS } from '@/base/look/TEXT_LOOKS';
import type { TextLook } from '@/base/look/TEXT_LOOKS';
import { velmoraTextFont } from '@/base/look/velmoraTextFont';
import type { TextFontKey } from '@/base/look/velmoraTextFont';
import { useReadOut } from '@/shared/useReadOut';
import { useLocale } from '@packages/localisation';
import type { TextKey } from '@packages/localisation';
import { IS_IOS, scaleFontSize } from '@packages/scaling';

import { useTextPress } from './useTextPress';

export type TextVelmoraProps<Key extends string = string> = TextProps & {
  /** The key of the shown text. Children, when there are any, are shown instead. */
  locale?: TextKey<Key>;
  /** Typeface, size and line of one of the application's texts. What follows changes single parts of it. */
  look?: TextLook;
  /** An empty one leaves the typeface to `style`. */
  font?: TextFontKey | '';
  size?: number;
  color?: TextStyle['color'];
  position?: 'left' | 'center' | 'right';
  /** Underlines the text. */
  decoration?: boolean;
  lineHeight?: number;
  upperCase?: boolean;
};

/** Text in the maker's typeface, a link with `onPress`. Sizes are those of the design and grow with the window. */
export function TextVelmora<Key extends string>({
  locale,
  children,
  look,
  font = look ? undefined : 'default',
  size,
  color = APP_COLORS.MAIN_DARK,
  position,
  decoration,
  lineHeight,
  upperCase,
  style,
  ...rest
}: TextVelmoraProps<Key>) {
  const { text } = useLocale<Key>(locale);
  const shown = children ?? text;
  const content = upperCase && typeof shown === 'string' ? shown.replaceAll(' ', WIDE_BLANK) : shown;
  const press = useTextPress(rest.onPress);
  return (
    <Text
      accessibilityRole={look && HEADINGS.has(look) ? 'header' : undefined}
      // No word is left alone on a last line. For browsers, `public/index.html` says it.
      lineBreakStrategyIOS="push-out"
      {...press.handlers}
      {...rest}
      style={[
        look && TEXT_LOOKS[look],
        font && velmoraTextFont[font],
        size ? { fontSize: scaleFontSize(size) } : null,
        { color },
        position && { textAlign: position },
        decoration && { textDecorationLine: 'underline' },
        lineHeight ? { lineHeight: scaleFontSize(lineHeight) } : null,
        upperCase && { textTransform: 'uppercase' },
        style,
        (look || font) && nameDecides,
        press.isPressed && { opacity: ACTIVE_OPACITY_DEFAULT },
      ]}
    >
      {rest['aria-live'] ? <Announcement>{content}</Announcement> : content}
    </Text>
  );
}

/** Browsers read out `aria-live` by themselves, phones take no notice of it in a text. */
function Announcement({ children }: { children: ReactNode }) {
  useReadOut(typeof children === 'string' ? children : undefined);
  return children;
}

/** Between capitals the typeface's blank, a fifth of their size, can hardly be seen. */
const WIDE_BLANK = '  ';

/** Screen readers jump from one to the next. */
const HEADINGS = new Set<TextLook>(['bannerTitle', 'pageTitle', 'dialogTitle', 'blockTitle']);

/** Outside iOS each weight is a typeface of its own: a weight on top of it would thicken the letters again. */
const nameDecides = !IS_IOS && ({ fontStyle: 'normal', fontWeight: 'normal' } as const);
