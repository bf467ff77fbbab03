import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';

import { AppActivityIndicator } from './AppActivityIndicator';

type LoaderProps = {
  /** "absolute" covers the whole parent in white, anything else takes the free space in it. */
  position?: 'absolute' | 'relative' | 'block';
  color?: string;
  size?: 'small' | 'large' | number;
  style?: StyleProp<ViewStyle>;
};

/** Stands where something is still loading. */
export const Loader = memo(function Loader({
  position = 'absolute',
  color = APP_COLORS.VELMORA_BLUE,
  size = 'large',
  style,
}: LoaderProps) {
  return (
    <View style={[position === 'absolute' ? styles.cover : styles.block, style]}>
      <AppActivityIndicator size={size} color={color} />
    </View>
  );
});

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, justifyContent: 'center', backgroundColor: APP_COLORS.WHITE },
  block: { flex: 1, justifyContent: 'center' },
});
