/*
 * Plays one film on a black page, with a spinner over it until it loads. useRemoteView follows the
 * loading through the two callbacks, and a problem replaces the whole page with Loading.
 */
import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import type { ScreenProps } from '@/base/ScreenProps';
import { Loading } from '@/shared/Loading';
import { AppActivityIndicator } from '@/shared/loading/AppActivityIndicator';
import { useRemoteView } from '@/shared/useRemoteView';
import { SCREEN_WIDTH } from '@packages/scaling';
import { Video } from '@platform/Video';

/** One film, by its address. */
export function OpenVideoLink({ route }: ScreenProps<'OpenVideoLink'>) {
  const { url = '' } = route.params ?? {};
  // Pauses the film while another screen is in front, since a screen can stay mounted under it.
  const isFocused = useIsFocused();
  const { attempt, isShown, loading, onShow, onError } = useRemoteView(url);

  if (loading.problem) return <Loading {...loading} />;
  // A new attempt changes the key, so React discards the failed player and mounts a fresh one for
  // the same address.
  return (
    <View style={styles.page}>
      <Video
        key={attempt}
        source={url}
        kind="player"
        isPaused={!isFocused}
        style={styles.film}
        onLoad={onShow}
        onError={onError}
      />
      {!isShown && <AppActivityIndicator size="large" style={styles.spinner} />}
    </View>
  );
}

/**
 * The spinner is taken out of the layout, so it doesn't push the film out of the middle.
 */
const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', backgroundColor: APP_COLORS.BLACK },
  film: { width: SCREEN_WIDTH, height: SCREEN_WIDTH * 0.85, backgroundColor: APP_COLORS.BLACK },
  spinner: { position: 'absolute' },
});
