import { useState } from 'react';
import type { Ref } from 'react';
import { StyleSheet, TextInput } from 'react-native';
import type { TextInputInstance, TextInputProps } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { velmoraTextFont } from '@/base/look/velmoraTextFont';
import { scaleFontSize, scaleVertical } from '@packages/scaling';

type LineFieldProps = TextInputProps & {
  ref?: Ref<TextInputInstance>;
  isRefused?: boolean;
};

/** The one field of a page: large centred digits over a thin line. */
export function LineField({ isRefused, style, onFocus, onBlur, ...rest }: LineFieldProps) {
  const [isFocused, setIsFocused] = useState(false);
  return (
    <TextInput
      returnKeyType="done"
      placeholderTextColor={APP_COLORS.LIGHT_GRAY}
      {...rest}
      style={[styles.field, isFocused && styles.focused, isRefused && styles.refused, style]}
      onFocus={(event) => {
        setIsFocused(true);
        onFocus?.(event);
      }}
      onBlur={(event) => {
        setIsFocused(false);
        onBlur?.(event);
      }}
    />
  );
}

const styles = StyleSheet.create({
  field: {
    ...velmoraTextFont.VelmoraSansHeadMedium,
    height: scaleVertical(48),
    marginTop: scaleVertical(8),
    padding: 0,
    borderBottomWidth: 1,
    borderColor: APP_COLORS.VERY_LIGHT_GRAY,
    fontSize: scaleFontSize(28),
    color: APP_COLORS.MAIN_DARK,
    textAlign: 'center',
    outlineColor: APP_COLORS.TRANSPARENT, // browsers frame the focused field
  },
  focused: { borderColor: APP_COLORS.VELMORA_BLUE },
  refused: { borderColor: APP_COLORS.GUARDSMAN_RED },
});
