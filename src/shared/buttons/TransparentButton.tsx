/*
 * Draws an underlined label as a button without a fill. Unlike in `ButtonMain`, the label stays in
 * place while loading and the spinner appears beside it, so a screen reader can still take the
 * name from the text and nothing shifts.
 */
import { StyleSheet, View } from 'react-native';

import { APP_NEW_COLORS } from '@/base/look/newerPalettes';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';
import { scaleFontSize, scaleHorizontal } from '@packages/scaling';

import { ButtonLoader } from './ButtonLoader';
import type { ButtonMainProps } from './ButtonMain';
import { Touchable } from './Touchable';

/** The underlined way out below a `ButtonMain`, with the same properties. */
export function TransparentButton({
  text,
  isTextIsLocale = false,
  textStyle,
  disabled = false,
  loading = false,
  style,
  ...rest
}: ButtonMainProps) {
  const { getLocale } = useLocale();
  // The inner view is only as wide as the label, because the button centres it, so the spinner's
  // `left: '100%'` starts at the label's right edge. The blue fallback for the spinner is needed:
  // given no colour, `ButtonLoader` would draw it white.
  return (
    <Touchable
      {...rest}
      disabled={disabled || loading}
      aria-busy={loading}
      style={[styles.button, disabled && styles.disabled, style]}
    >
      <View>
        <TextVelmora
          font="VelmoraSansHeadRegular"
          color={APP_NEW_COLORS.MAIN_BLUE}
          decoration
          style={[textStyle, styles.label]}
        >
          {isTextIsLocale ? getLocale(text) : text}
        </TextVelmora>
        {loading && (
          <View style={styles.loader}>
            <ButtonLoader color={StyleSheet.flatten(textStyle)?.color ?? APP_NEW_COLORS.MAIN_BLUE} />
          </View>
        )}
      </View>
    </Touchable>
  );
}

/**
 * The width equals that of `ButtonMain`, so the two line up when stacked; this one is 40 high
 * instead of 48.
 */
const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: scaleHorizontal(230),
    height: scaleHorizontal(40),
    borderRadius: scaleHorizontal(5),
  },
  disabled: { opacity: 0.3 },
  label: { fontSize: scaleFontSize(18) },
  // Beside the label, which stays where it is.
  loader: { position: 'absolute', top: 0, bottom: 0, left: '100%', justifyContent: 'center', marginLeft: 8 },
});
