/*
 * Plays a film over the whole screen and fades two buttons in above it, one to the onboarding
 * pages and one to the entrance. The buttons appear at whichever comes first: the film has loaded,
 * it has failed, or the patience has run out. So a film that never answers can't keep the customer
 * here. The launch is reported once, on mounting.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { NavigationService } from '@/navigation/NavigationService';
import { selectIsFirebaseSetupStarted } from '@/store/appState/appStateSlice';
import { useAppSelector } from '@/store/useAppSelector';
import { APP_ANALYTIC_EVENTS } from '@packages/analytics';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';
import { Video } from '@platform/Video';

import { PillButton } from '../PillButton';
import { useEntrance } from '../useEntrance';

/** How long the buttons wait for the film, which a phone may be unable to show. */
const PATIENCE = 3000;

/**
 * Reanimated runs this by itself whenever `opacity` changes in the style, so `areButtonsShown`
 * needs no animation code.
 */
const FADE = { transitionProperty: 'opacity', transitionDuration: 1000 } as const;

/** What a newcomer sees first. */
export function VideoGreetings() {
  const { bottom } = useSafeAreaInsets();
  // The page stays mounted beneath the onboarding pages: without this the film would play on
  // behind them.
  const isFocused = useIsFocused();
  const isSetupStarted = useAppSelector(selectIsFirebaseSetupStarted);
  const enter = useEntrance(() => APP_ANALYTIC_EVENTS.tutorial_pressed('enter'));
  const [areButtonsShown, setAreButtonsShown] = useState(false);
  const showButtons = () => setAreButtonsShown(true);

  // Reads `isSetupStarted` as it stands when the page mounts. As an effect event it is no
  // dependency, so a later change of the flag neither reports again nor restarts the timer below.
  const reportLaunch = useEffectEvent(() => {
    if (isSetupStarted) return;
    APP_ANALYTIC_EVENTS.first_launch();
    APP_ANALYTIC_EVENTS.tutorial_launched();
  });
  useEffect(() => {
    reportLaunch();
    const timer = setTimeout(showButtons, PATIENCE);
    return () => clearTimeout(timer);
  }, []);

  // Reports the press itself; the onboarding then reports each page under a numbered name, from
  // `learn_more_1` on.
  function learnMore() {
    APP_ANALYTIC_EVENTS.tutorial_pressed('learn_more');
    NavigationService.navigate('Onboarding');
  }

  return (
    <View style={styles.screen}>
      <Video
        kind="clip"
        source={require('./eveningDrive.mp4')}
        isPaused={!isFocused}
        style={StyleSheet.absoluteFill}
        onLoad={showButtons}
        onError={showButtons}
      />
      <Animated.View
        style={[
          styles.buttons,
          FADE,
          { paddingBottom: bottom + scaleVertical(24), opacity: areButtonsShown ? 1 : 0 },
        ]}
      >
        <PillButton locale="know_about_service" kind="dark" onPress={learnMore} />
        <PillButton locale="authorization" kind="light" onPress={enter} />
      </Animated.View>
    </View>
  );
}

/**
 * The film is positioned absolutely and takes no room, so `flex-end` sets the buttons at the
 * bottom. The background is what shows until there is a picture.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'flex-end', backgroundColor: APP_COLORS.VELMORA_BLUE },
  buttons: {
    gap: scaleVertical(12),
    paddingHorizontal: scaleHorizontal(16),
  },
});
