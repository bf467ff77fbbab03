import { Pressable, StyleSheet, Text } from 'react-native';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { scaleFontSize } from '@packages/scaling';

type UpdateButtonProps = {
  /** "primary" is filled, "secondary" has a line round it. */
  kind: 'primary' | 'secondary';
  title: string;
  onPress: () => void;
  innerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

export const UpdateButton = ({ kind, title, onPress, innerStyle, textStyle }: UpdateButtonProps) => (
  <Pressable
    accessibilityRole="button"
    style={({ pressed }) => [styles.button, styles[kind], innerStyle, pressed && styles.pressed]}
    onPress={onPress}
  >
    <Text style={[styles.title, kind === 'primary' && styles.primaryTitle, textStyle]}>{title}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center', height: 44, borderRadius: 8 },
  primary: { backgroundColor: '#00AAD2' },
  secondary: { borderWidth: 1, borderColor: '#96959E' },
  pressed: { opacity: 0.75 },
  title: {
    fontSize: scaleFontSize(18),
    lineHeight: scaleFontSize(24),
    color: '#1C1D1F',
    textAlign: 'center',
  },
  primaryTitle: { color: '#FFFFFF' },
});
