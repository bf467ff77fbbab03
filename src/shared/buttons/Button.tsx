import { StyleSheet } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { BORDER_RADIUS_BOX_DEFAULT } from '@/base/look/defaults';
import { scaleHorizontal } from '@packages/scaling';

import { Touchable } from './Touchable';
import type { TouchableProps } from './Touchable';

export type ButtonProps = TouchableProps & {
  /** Its work is under way: it ignores presses, and the caller shows a spinner in it. */
  pending?: boolean;
};

/** The plain button. Its label, and any other colour than the light blue, are the caller's. */
export function Button({ style, disabled, pending, ...rest }: ButtonProps) {
  return (
    <Touchable
      aria-busy={pending}
      {...rest}
      disabled={disabled || pending}
      style={[styles.button, style, disabled && styles.disabled]}
    />
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: scaleHorizontal(48),
    borderRadius: BORDER_RADIUS_BOX_DEFAULT,
    backgroundColor: APP_COLORS.SMOKE_LIGHT,
  },
  disabled: { opacity: 0.4 },
});
