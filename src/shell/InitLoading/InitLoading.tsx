/*
 * Centres one large spinner within the safe area of a page that fills its parent. It takes no
 * props and keeps no state of its own.
 */
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { AppActivityIndicator } from '@/shared/loading/AppActivityIndicator';

/** Shown until the start-up router has chosen the first screen. */
export function InitLoading() {
  return (
    <SafeAreaView style={styles.page}>
      <AppActivityIndicator size="large" color={APP_COLORS.VELMORA_BLUE} />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
