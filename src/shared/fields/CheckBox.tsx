import Check from 'lucide-react-native/icons/check';
import { StyleSheet } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { Touchable } from '@/shared/buttons/Touchable';
import type { TouchableProps } from '@/shared/buttons/Touchable';
import { Icon } from '@/shared/Icon';
import { scaleCircle } from '@packages/scaling';

type CheckBoxProps = Omit<TouchableProps, 'onPress'> & {
  active?: boolean;
  /** Gets the opposite of `active`; the box keeps no state of its own. */
  onPress?: (active: boolean) => void;
};

/** A round check box. Give it an `accessibilityLabel`, as its text stands beside it. */
export function CheckBox({ active = false, onPress, style, ...rest }: CheckBoxProps) {
  return (
    <Touchable
      accessibilityRole="checkbox"
      aria-checked={active}
      hitSlop={8}
      {...rest}
      style={[styles.circle, style]}
      onPress={() => onPress?.(!active)}
    >
      {active && <Icon of={Check} size={18} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  circle: {
    ...scaleCircle(28),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderColor: APP_COLORS.MAIN_DARK,
  },
});
