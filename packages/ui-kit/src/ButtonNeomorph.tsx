import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { PressableProps, StyleProp, ViewStyle } from 'react-native';

import { APP_COLORS } from './APP_COLORS';
import { KitPressable } from './KitPressable';

type ButtonNeomorphProps = Pick<PressableProps, 'accessibilityLabel' | 'disabled' | 'onPress' | 'testID'> & {
  children?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  /** Its face is drawn once and then moved as a picture: for buttons on something that moves. */
  isToRenderViewsOnHardware?: boolean;
};

/** A face that stands out of the page, and is pushed into it while pressed. */
export const ButtonNeomorph = ({
  containerStyle,
  isToRenderViewsOnHardware = false,
  ...rest
}: ButtonNeomorphProps) => (
  <KitPressable
    {...rest}
    shouldRasterizeIOS={isToRenderViewsOnHardware}
    needsOffscreenAlphaCompositing={isToRenderViewsOnHardware}
    renderToHardwareTextureAndroid={isToRenderViewsOnHardware}
    style={({ pressed }) => [containerStyle, pressed ? styles.pressedContainer : styles.containerShadow]}
  />
);

const styles = StyleSheet.create({
  containerShadow: { backgroundColor: APP_COLORS.WHITE, boxShadow: '1px 2px 4px rgba(0, 0, 0, 0.2)' },
  pressedContainer: { overflow: 'hidden', boxShadow: 'inset 3px 3px 3px rgba(0, 0, 0, 0.3)' },
});
