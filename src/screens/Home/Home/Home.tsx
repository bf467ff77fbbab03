/*
 * Draws the home screen as one scroll view under a region sheet and holds the flag that makes the
 * tariffs' figures load. `reloadNeeded` starts true, is raised on focus and after a city was
 * chosen, and goes with its setter to ProductItemProvider. useProductFigures lowers it once its
 * requests are answered. The scroll offset and the banner's height go into usePinnedHeader, and
 * its `slide` moves the banner.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { loadWhenDrawn } from '@/base/loadWhenDrawn';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import { styles as commonStyles } from '@/base/look/styles';
import type { ScreenProps } from '@/base/ScreenProps';
import { HeaderView } from '@/shared/header/HeaderView';
import { setOnboardingViewed } from '@/store/persistAppState/persistAppStateSlice';
import { useAppDispatch } from '@/store/useAppDispatch';

import { ProductItemProvider } from '../products/ProductItemProvider';
import { BannerLanding } from './BannerLanding';
import { CustomerRecord } from './CustomerRecord';
import { HomeLanding } from './HomeLanding';
import { loadProfile } from './loadProfile';
import { useCity } from './useCity';
import { usePinnedHeader } from './usePinnedHeader';

/** Where every customer starts: the banner, the header that stays when it has gone, and the tariffs. */
export function Home({ navigation }: ScreenProps<'Home'>) {
  const dispatch = useAppDispatch();
  const { top } = useSafeAreaInsets();
  const { onScroll, onBannerLayout, slide } = usePinnedHeader(top);
  const [reloadNeeded, setReloadNeeded] = useState(true);
  // useCity calls this after its attempt to store the city has ended, so the reload starts with
  // the city that the store then holds.
  const { isSheetOpen, openSelectRegionSheet, closeSelectRegionSheet, handleSelectRegion } = useCity(() =>
    setReloadNeeded(true),
  );

  // From now on the application starts here, also for a guest.
  useEffect(() => void dispatch(setOnboardingViewed()), [dispatch]);

  // The callback must stay the same between renders. A new one would run the effect again while
  // focused, raise the flag that a finished load has just lowered, and so load without end.
  useFocusEffect(
    useCallback(() => {
      loadProfile();
      setReloadNeeded(true);
    }, []),
  );

  // The header is the second child, hence the sticky index 1: a child put before it shifts that
  // index. The negative margin pulls it up under the banner. With a banner of 400 and an inset of
  // 50 it starts at 350, the offset at which the slide ends.
  return (
    <View style={commonStyles.fill}>
      <CustomerRecord />
      <Animated.ScrollView
        bounces={false}
        overScrollMode="never"
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        stickyHeaderIndices={[1]}
        contentContainerStyle={styles.content}
        onScroll={onScroll}
      >
        <Animated.View style={[styles.banner, { marginBottom: -top }, slide]} onLayout={onBannerLayout}>
          <BannerLanding />
        </Animated.View>
        <View style={[styles.header, { paddingTop: top }]}>
          <HeaderView navigation={navigation} showRegionSelection={openSelectRegionSheet} />
        </View>
        <ProductItemProvider reloadNeeded={reloadNeeded} setReloadNeeded={setReloadNeeded}>
          <HomeLanding />
        </ProductItemProvider>
      </Animated.ScrollView>
      {isSheetOpen && (
        <SelectRegionSheet onSelectRegion={handleSelectRegion} onClose={closeSelectRegionSheet} />
      )}
    </View>
  );
}

const SelectRegionSheet = loadWhenDrawn(
  async () => (await import('../RegionSheet/SelectRegionSheet')).SelectRegionSheet,
);

const styles = StyleSheet.create({
  content: { flexGrow: 1, backgroundColor: APP_COLORS.WHITE },
  banner: { zIndex: 11 }, // a pinned header has 10
  header: { backgroundColor: APP_COLORS.WHITE },
});
