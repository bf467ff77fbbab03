/*
 * Holds back the home screen's content until the screen has come in, then draws the banners, the
 * tariffs and, last, the footer. On the first screen of a start `loaded` is true at once, so no
 * loader appears and nothing fades.
 */
import { memo, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { loadWhenDrawn } from '@/base/loadWhenDrawn';
import { Banners } from '@/shared/banners/Banners';
import { EDGES_ONLY_BOTTOM } from '@/shared/edges';
import { Loader } from '@/shared/loading/Loader';
import { useIsAtRest } from '@/shared/useIsAtRest';
import { scaleHorizontal } from '@packages/scaling';

import { afterTransition } from './afterTransition';
import { FadeIn } from './FadeIn';
import { isFirstScreen } from './isFirstScreen';
import { SubscriptionPanel } from './SubscriptionPanel';

/** What the home screen offers. Never drawn again once it stands: its cards follow the numbers by themselves. */
export const HomeLanding = memo(function HomeLanding() {
  const isAtRest = useIsAtRest(); // the footer lies below every screen's edge
  // Kept in state because the previous route's name can change later: switching between View and
  // FadeIn would mount the whole content anew.
  const [isFirst] = useState(isFirstScreen);
  const [loaded, setLoaded] = useState(isFirst);
  useEffect(() => afterTransition(() => setLoaded(true)), []);

  if (!loaded) return <Loader position="relative" size="large" />;
  const Content = isFirst ? View : FadeIn;
  return (
    <Content>
      <SafeAreaView edges={EDGES_ONLY_BOTTOM} style={styles.column}>
        <Banners />
        <SubscriptionPanel />
        {isAtRest && <FooterLanding />}
      </SafeAreaView>
    </Content>
  );
});

/**
 * The footer's code is imported only when it is first drawn, which waits for `isAtRest`.
 */
const FooterLanding = loadWhenDrawn(async () => (await import('./FooterLanding')).FooterLanding);

const styles = StyleSheet.create({
  column: { paddingBottom: scaleHorizontal(32) },
});
