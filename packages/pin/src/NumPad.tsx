/*
 * Lays the twelve entries of `numPad` out in four rows of three and turns each into a key, an
 * empty place or the key for biometry. It doesn't know the PIN: digits and deletions go out
 * through the two handlers. Because it is memoized, typing redraws it only if a prop changes, so
 * the handlers must stay the same between renders, as those of `usePinEntry` do.
 */
import { memo } from 'react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { scaleHorizontal, scaleVertical } from '@packages/scaling';

import { BiometryKey } from './BiometryKey';
import type { BiometryKeyProps } from './BiometryKey';
import { Key, KEY_SIZE } from './Key';
import { numPad, NumPadEnum } from './NumPadEnum';

export type NumPadProps = BiometryKeyProps & {
  handleChangePin: (digit: string) => void;
  handleDeletePin: () => void;
  /** Without the key for face or finger, its place stays empty. */
  isShowFaceId?: boolean;
  backSpaceIcon?: ReactNode;
  numPadItemStyle?: StyleProp<ViewStyle>;
  numPadItemTextStyle?: StyleProp<TextStyle>;
};

export const NumPad = memo(function NumPad({
  handleChangePin,
  handleDeletePin,
  isShowFaceId = false,
  backSpaceIcon,
  numPadItemStyle,
  numPadItemTextStyle,
  ...biometry
}: NumPadProps) {
  const look = { style: numPadItemStyle, textStyle: numPadItemTextStyle };

  function drawKey(name: (typeof numPad)[number]) {
    switch (name) {
      case NumPadEnum.FACE_ID:
        // The empty place is as large as a key. Without it the last row would centre just two
        // keys, and 0 would leave the middle column.
        return isShowFaceId ? (
          <BiometryKey key={name} {...biometry} />
        ) : (
          <View key={name} style={styles.place} />
        );
      case NumPadEnum.BACKSPACE:
        // Without an icon the key shows `name`, which is the "<" itself.
        return (
          <Key key={name} {...look} onPress={handleDeletePin}>
            {backSpaceIcon ?? name}
          </Key>
        );
      default:
        return (
          <Key key={name} {...look} onPress={() => handleChangePin(name)}>
            {name}
          </Key>
        );
    }
  }
  // Each number is the index at which a row begins: 9 takes entries 9 to 11, which are biometry, 0
  // and backspace.
  return (
    <View style={styles.rows}>
      {[0, 3, 6, 9].map((first) => (
        <View key={first} style={styles.row}>
          {numPad.slice(first, first + 3).map(drawKey)}
        </View>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  rows: { gap: scaleVertical(12) },
  row: { flexDirection: 'row', justifyContent: 'center', gap: scaleHorizontal(24) },
  place: { width: KEY_SIZE, height: KEY_SIZE },
});
