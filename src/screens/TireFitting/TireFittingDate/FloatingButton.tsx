import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { StepButton } from '@/shared/buttons/StepButton';
import type { LocaleKey } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';
import { PressGuard } from '@platform/PressGuard';
import { useToastFloor } from '@platform/toastFloor';

type FloatingButtonProps = { locale: LocaleKey; pending: boolean; onPress: () => void };

/** The next step, over the months: they fade out under it. */
export function FloatingButton(props: FloatingButtonProps) {
  const { bottom } = useSafeAreaInsets();
  const keepToastsAbove = useToastFloor();
  return (
    <View
      pointerEvents="box-none"
      style={[styles.band, { paddingBottom: scaleHorizontal(24) + bottom }]}
      onLayout={keepToastsAbove}
    >
      <LinearGradient
        pointerEvents="none"
        colors={fade}
        locations={[0, 0.3]}
        style={StyleSheet.absoluteFill}
      />
      <View>
        <StepButton {...props} />
        {/* It comes up where a day was: the second of two quick presses on that day must not take it. */}
        <PressGuard />
      </View>
    </View>
  );
}

const fade = [APP_COLORS.TRANSPARENT, APP_COLORS.WHITE] as const;

const FADE = scaleHorizontal(32);

/** What it covers of the page, without the phone's lower edge. */
export const FLOATING_BUTTON_HEIGHT = FADE + scaleHorizontal(48 + 24);

const styles = StyleSheet.create({
  band: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    paddingTop: FADE,
    paddingHorizontal: scaleHorizontal(16),
  },
});
