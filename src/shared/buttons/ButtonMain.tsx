/*
 * Draws a blue button of a fixed size whose label is ready text or the translation of a locale
 * key. While it loads, the spinner takes the label's place, so the name for screen readers is
 * given separately and stays. Both `disabled` and `loading` block presses, but only `disabled`
 * dims the button.
 */
import { StyleSheet } from 'react-native';
import type { StyleProp, TextStyle } from 'react-native';

import { APP_NEW_COLORS, NEWER_COLORS } from '@/base/look/newerPalettes';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';
import type { LocaleKey } from '@packages/localisation';
import { scaleFontSize, scaleHorizontal } from '@packages/scaling';

import { ButtonLoader } from './ButtonLoader';
import { Touchable } from './Touchable';
import type { TouchableProps } from './Touchable';

/**
 * The union ties the text to its flag: with `isTextIsLocale` true the compiler accepts only a
 * locale key, otherwise any string, shown as it is.
 */
export type ButtonMainProps = Pick<
  TouchableProps,
  'onPress' | 'style' | 'testID' | 'isGestureHandlerNeeded'
> & {
  /**
   * Its colour also tints the spinner. A font size in it loses to the label's own 18, which comes
   * later in the style list.
   */
  textStyle?: StyleProp<TextStyle>;
  disabled?: boolean;
  /** Its work is under way: it shows a spinner and ignores presses. */
  loading?: boolean;
} & (
    | { text: string; isTextIsLocale?: false }
    /** `text` is a locale key. */
    | { text: LocaleKey; isTextIsLocale: true }
  );

/** The filled button of the newer screens. */
export function ButtonMain({
  text,
  isTextIsLocale = false,
  textStyle,
  disabled = false,
  loading = false,
  style,
  ...rest
}: ButtonMainProps) {
  const { getLocale } = useLocale();
  const label = isTextIsLocale ? getLocale(text) : text;
  return (
    <Touchable
      {...rest}
      disabled={disabled || loading}
      accessibilityLabel={label}
      aria-busy={loading}
      style={[styles.button, disabled && styles.disabled, style]}
    >
      {loading ? (
        <ButtonLoader color={StyleSheet.flatten(textStyle)?.color} />
      ) : (
        <TextVelmora
          font="VelmoraSansHeadMedium"
          color={NEWER_COLORS.WHITE}
          style={[textStyle, styles.label]}
        >
          {label}
        </TextVelmora>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: scaleHorizontal(230),
    height: scaleHorizontal(48),
    borderRadius: scaleHorizontal(5),
    backgroundColor: APP_NEW_COLORS.MAIN_BLUE,
  },
  disabled: { opacity: 0.3 },
  label: { fontSize: scaleFontSize(18) },
});
