import { useState } from 'react';
import type { Ref } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import type { StyleProp, TextInputInstance, TextInputProps, ViewStyle } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { velmoraTextFont } from '@/base/look/velmoraTextFont';
import { scaleFontSize, scaleHorizontal, scaleVertical } from '@packages/scaling';

import { TextVelmora } from '@/shared/texts/TextVelmora';

export type TextFieldProps = TextInputProps & {
  ref?: Ref<TextInputInstance>;
  /** Stands above the field and names it for screen readers. */
  label?: string;
  /** What is wrong with the input. */
  error?: string | null;
  containerStyle?: StyleProp<ViewStyle>;
};

/** A field to type in. Its line is blue meanwhile, and red after a mistake. */
export function TextField({ label, error, containerStyle, style, onFocus, onBlur, ...rest }: TextFieldProps) {
  const [isFocused, setIsFocused] = useState(false);
  return (
    <View style={containerStyle}>
      {label && (
        <TextVelmora size={12} lineHeight={16} color={APP_COLORS.TEXT_DARK_GRAY_3} style={styles.label}>
          {label}
        </TextVelmora>
      )}
      <TextInput
        accessibilityLabel={label}
        placeholderTextColor={APP_COLORS.GREY}
        selectionColor={APP_COLORS.VELMORA_BLUE}
        {...rest}
        // A browser hands the press on to the area round the field, which would close the keyboard again.
        onClick={(event) => event.stopPropagation()}
        onFocus={(event) => {
          setIsFocused(true);
          onFocus?.(event);
        }}
        onBlur={(event) => {
          setIsFocused(false);
          onBlur?.(event);
        }}
        style={[styles.input, isFocused && styles.focused, error && styles.wrong, style]}
      />
      {error && (
        <TextVelmora
          accessibilityLiveRegion="polite"
          size={12}
          lineHeight={16}
          color={APP_COLORS.GUARDSMAN_RED}
          style={styles.error}
        >
          {error}
        </TextVelmora>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  label: { marginBottom: scaleVertical(4) },
  input: {
    ...velmoraTextFont.VelmoraSansTextRegular,
    height: scaleVertical(48),
    paddingHorizontal: scaleHorizontal(16),
    borderWidth: 1,
    borderColor: APP_COLORS.VERY_LIGHT_GRAY,
    borderRadius: 8,
    fontSize: scaleFontSize(16),
    color: APP_COLORS.MAIN_DARK,
    backgroundColor: APP_COLORS.WHITE,
    // The line shows the focus; the browser need not.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  focused: { borderColor: APP_COLORS.VELMORA_BLUE },
  wrong: { borderColor: APP_COLORS.GUARDSMAN_RED },
  error: { marginTop: scaleVertical(4) },
});
