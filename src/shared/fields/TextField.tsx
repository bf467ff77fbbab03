import type { LucideIcon } from 'lucide-react-native';
import { useState } from 'react';
import type { ReactNode, Ref } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import type { StyleProp, TextInputInstance, TextInputProps, ViewStyle } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { velmoraTextFont } from '@/base/look/velmoraTextFont';
import { Icon } from '@/shared/Icon';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';
import type { LocaleKey } from '@packages/localisation';
import { scaleFontSize, scaleHorizontal } from '@packages/scaling';

export type TextFieldProps = TextInputProps & {
  ref?: Ref<TextInputInstance>;
  /** The key of its name, which stands above it. */
  label?: LocaleKey;
  /** The key of what is wrong with the input. */
  error?: LocaleKey | false | null;
  /** The same as a ready text. */
  errorText?: string | null;
  /** Says at the left end what it is for: a magnifying glass. */
  icon?: LucideIcon;
  /** What stands at the right end: a tick to press. */
  end?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
};

/** A field to type in. Its line is blue meanwhile, and red after a mistake. */
export function TextField({
  label,
  error,
  errorText,
  icon,
  end,
  containerStyle,
  style,
  onFocus,
  onBlur,
  ...rest
}: TextFieldProps) {
  const { getLocale } = useLocale();
  const [isFocused, setIsFocused] = useState(false);
  const name = label && getLocale(label);
  const problem = errorText || (error && getLocale(error));
  return (
    <View style={containerStyle}>
      {name && (
        <TextVelmora look="caption" color={APP_COLORS.TEXT_DARK_GRAY_3} style={styles.label}>
          {name}
        </TextVelmora>
      )}
      <View>
        <TextInput
          accessibilityLabel={name}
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
          style={[
            styles.input,
            icon && styles.besideIcon,
            Boolean(end) && styles.besideEnd,
            isFocused && styles.focused,
            problem && styles.wrong,
            style,
          ]}
        />
        {icon && (
          <View pointerEvents="none" style={[styles.sign, styles.icon]}>
            <Icon of={icon} size={20} color={APP_COLORS.GREY} />
          </View>
        )}
        {end && <View style={[styles.sign, styles.end]}>{end}</View>}
      </View>
      {problem && (
        <TextVelmora look="caption" aria-live="polite" color={APP_COLORS.GUARDSMAN_RED} style={styles.error}>
          {problem}
        </TextVelmora>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  label: { marginBottom: scaleHorizontal(4) },
  input: {
    ...velmoraTextFont.VelmoraSansTextRegular,
    height: scaleHorizontal(48),
    paddingHorizontal: scaleHorizontal(16),
    paddingVertical: 0, // Android adds some of its own, and cuts large letters off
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
  besideIcon: { paddingLeft: scaleHorizontal(48) },
  besideEnd: { paddingRight: scaleHorizontal(48) },
  sign: { position: 'absolute', top: 0, bottom: 0, justifyContent: 'center' },
  icon: { left: scaleHorizontal(16) },
  end: { right: scaleHorizontal(12) },
  focused: { borderColor: APP_COLORS.VELMORA_BLUE },
  wrong: { borderColor: APP_COLORS.GUARDSMAN_RED },
  error: { marginTop: scaleHorizontal(4) },
});
