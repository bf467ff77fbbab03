import { View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { Touchable } from './Touchable';
import type { TouchableProps } from './Touchable';

export type PressableViewProps = Omit<TouchableProps, 'style'> & { style?: StyleProp<ViewStyle> };

/** A surface that is one button as soon as it has an `onPress`. */
export const PressableView = (props: PressableViewProps) =>
  props.onPress ? <Touchable {...props} /> : <View {...props} />;
