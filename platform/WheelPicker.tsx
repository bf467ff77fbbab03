import Wheel, { withVirtualized } from '@quidone/react-native-wheel-picker';

/** A wheel of values. `onValueChanged` comes when it rests. */
export const WheelPicker = withVirtualized(Wheel);
