import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { Loading } from '@/shared/Loading';
import type { LoadingProps } from '@/shared/Loading';
import { scaleHorizontal } from '@packages/scaling';

/** Lies over the map until the cars are known. */
export const RentCountryMapLoading = (loading: LoadingProps) => (
  <View
    style={[StyleSheet.absoluteFill, loading.problem ? styles.page : styles.spinner]}
    pointerEvents={loading.problem ? 'auto' : 'none'}
  >
    <Loading {...loading} />
  </View>
);

const styles = StyleSheet.create({
  page: { backgroundColor: APP_COLORS.WHITE },
  // The map has the city's name in its middle.
  spinner: { paddingTop: scaleHorizontal(96) },
});
