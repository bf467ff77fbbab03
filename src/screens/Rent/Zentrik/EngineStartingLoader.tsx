/*
 * Chooses between two lines of text: a hint to hold the button, and a turning icon with what the
 * engine is doing. They are separate components, so a change of `startedPending` removes one and
 * mounts the other, which is what sets off the fading out and in.
 */
import Pointer from 'lucide-react-native/icons/pointer';
import RefreshCw from 'lucide-react-native/icons/refresh-cw';
import { StyleSheet } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';

import { Icon } from '@/shared/Icon';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { scaleHorizontal } from '@packages/scaling';

type EngineStartingLoaderProps = { startedPending: boolean; startedEngine: boolean };

/** Above the engine button: what to do with it, then what the engine does. */
export const EngineStartingLoader = ({ startedPending, startedEngine }: EngineStartingLoaderProps) =>
  startedPending ? <LoaderImagePending startedEngine={startedEngine} /> : <LoaderImagePressHold />;

const LoaderImagePressHold = () => (
  <Animated.View key="hold" entering={FadeIn} exiting={FadeOut} style={styles.line}>
    <Icon of={Pointer} size={20} />
    <TextVelmora look="text" locale="hold_the_button" />
  </Animated.View>
);

/**
 * `startedEngine` still tells the state before the command, so true means that the engine is now
 * being stopped.
 */
const LoaderImagePending = ({ startedEngine }: Pick<EngineStartingLoaderProps, 'startedEngine'>) => (
  <Animated.View key="pending" entering={FadeIn} exiting={FadeOut} style={styles.line}>
    <Animated.View style={turning}>
      <Icon of={RefreshCw} size={20} />
    </Animated.View>
    <TextVelmora look="text" locale={startedEngine ? 'engine_is_stopping_down' : 'engine_is_starting'} />
  </Animated.View>
);

/**
 * One turn takes 400 ms. The linear timing keeps the speed even where one turn runs into the next.
 */
const turning = {
  animationName: { to: { transform: [{ rotate: '360deg' }] } },
  animationDuration: 400,
  animationTimingFunction: 'linear',
  animationIterationCount: 'infinite',
} as const;

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: scaleHorizontal(8) },
});
