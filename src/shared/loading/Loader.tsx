import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { ACTIVE_OPACITY_DEFAULT } from '@/base/look/defaults';

import { AppActivityIndicator } from './AppActivityIndicator';

type LoaderProps = {
  /** "absolute" covers the whole parent in white, anything else takes the free space in it. */
  position?: 'absolute' | 'relative' | 'block';
  color?: string;
  size?: 'small' | 'large' | number;
  /** The page shines through. */
  isTranslucent?: boolean;
};

/** Stands where something is still loading. */
export const Loader = memo(function Loader({
  position = 'absolute',
  color = APP_COLORS.VELMORA_BLUE,
  size = 'large',
  isTranslucent = false,
}: LoaderProps) {
  return (
    <View
      style={[position === 'absolute' ? styles.cover : styles.block, isTranslucent && styles.translucent]}
    >
      <AppActivityIndicator size={size} color={color} />
    </View>
  );
});

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, justifyContent: 'center', backgroundColor: APP_COLORS.WHITE },
  block: { flex: 1, justifyContent: 'center' },
  translucent: { opacity: ACTIVE_OPACITY_DEFAULT },
});
