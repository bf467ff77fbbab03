/*
 * Shows the name of the route it is given, centred on an otherwise empty page that fills its
 * space.
 */
import { StyleSheet, View } from 'react-native';

import { TextVelmora } from '@/shared/texts/TextVelmora';

/** Stands where a screen will be built. */
export function ScreenPlaceholder({ route }: { route: { name: string } }) {
  return (
    <View style={styles.page}>
      <TextVelmora position="center">{route.name}</TextVelmora>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center' },
});
