/*
 * Shows the given name in the middle of an otherwise empty page, which fills its parent through
 * `flex: 1`.
 */
import { StyleSheet, View } from 'react-native';

import { TextVelmora } from './TextVelmora';

/** Stands where a screen will be built. */
export function ScreenPlaceholder({ name }: { name: string }) {
  return (
    <View style={styles.page}>
      <TextVelmora position="center">{name}</TextVelmora>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center' },
});
