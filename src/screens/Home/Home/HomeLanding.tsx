import { memo, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Banners } from '@/shared/banners/Banners';
import { EDGES_ONLY_BOTTOM } from '@/shared/edges';
import { Loader } from '@/shared/Loader';
import { scaleHorizontal } from '@packages/scaling';

import { afterTransition } from './afterTransition';
import { fadeIn } from './fadeIn';
import { FooterLanding } from './FooterLanding';
import { isFirstScreen } from './isFirstScreen';
import { SubscriptionPanel } from './SubscriptionPanel';

/** What the home screen offers. Never drawn again once it stands: its cards follow the numbers by themselves. */
export const HomeLanding = memo(function HomeLanding() {
  const [isFirst] = useState(isFirstScreen);
  const [loaded, setLoaded] = useState(isFirst);
  useEffect(() => afterTransition(() => setLoaded(true)), []);

  if (!loaded) return <Loader position="relative" size="large" />;
  return (
    <Animated.View style={!isFirst && fadeIn}>
      <SafeAreaView edges={EDGES_ONLY_BOTTOM} style={styles.column}>
        <Banners />
        <SubscriptionPanel />
        <FooterLanding />
      </SafeAreaView>
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  column: { paddingBottom: scaleHorizontal(32) },
});
