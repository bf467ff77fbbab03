/*
 * Fills a black page with the photo from the route's parameters, or leaves it empty when there is
 * none.
 */
import { Asset } from 'expo-asset';
import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import type { ScreenProps } from '@/base/ScreenProps';
import { PhotoViewer } from '@platform/PhotoViewer';

/** One photo on the whole screen. */
export function Photos({ route }: ScreenProps<'Photos'>) {
  const photo = route.params?.photo;
  // A bundled picture is a module number, which has to be resolved to an address first.
  const address = typeof photo === 'number' ? Asset.fromModule(photo).uri : photo?.uri;
  return <View style={styles.page}>{address && <PhotoViewer photos={[address]} />}</View>;
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: APP_COLORS.BLACK, overflow: 'hidden' },
});
