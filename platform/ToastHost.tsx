/*
 * Shows the current toast above the lower edge of the window. The message and the floor height
 * come from two stores outside React, the keyboard height and the insets from hooks, and a change
 * in any of them renders it anew.
 */
import { useSyncExternalStore } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { TextStyle } from 'react-native';
import Animated, { FadeInDown, FadeOutDown } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { toast } from './toast';
import { toastFloor } from './toastFloor';
import { useKeyboard } from './useKeyboard';

/** Stands at the root of the application, after everything that a toast may cover. */
export function ToastHost({ textStyle }: { textStyle?: TextStyle }) {
  const message = useSyncExternalStore(toast.subscribe, toast.getShown);
  const floorHeight = useSyncExternalStore(toastFloor.subscribe, toastFloor.getHeight);
  const { keyboardHeight } = useKeyboard();
  // The keyboard's height is taken to include the inset, which is therefore subtracted. With a
  // floor of 80, an inset of 34 and a keyboard of 336, `bottom` is 80 + 302 + 16 = 398; without
  // the keyboard it is 96.
  const insets = useSafeAreaInsets();
  // What pages leave free at the window's lower edge then lies under the keyboard.
  const bottom = Math.max(floorHeight, insets.bottom) + Math.max(0, keyboardHeight - insets.bottom) + GAP;
  // The outer view stays without a message, and lets touches through. The text is the key, so a
  // different text enters as a new box, while the same text again doesn't replay the animation.
  return (
    <View style={[styles.place, { bottom }]} pointerEvents="none" role="status">
      {message && (
        <Animated.View key={message.text} entering={FadeInDown} exiting={FadeOutDown} style={styles.box}>
          <Text style={[styles.text, textStyle]}>{message.text}</Text>
        </Animated.View>
      )}
    </View>
  );
}

const GAP = 16;

const styles = StyleSheet.create({
  place: { position: 'absolute', right: 16, left: 16, alignItems: 'center' },
  box: {
    maxWidth: 340,
    borderRadius: 22,
    backgroundColor: '#191C1D',
    paddingHorizontal: 20,
    paddingVertical: 11,
  },
  text: { fontSize: 14, lineHeight: 20, color: '#FFFFFF', textAlign: 'center' },
});
