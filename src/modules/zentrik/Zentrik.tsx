/*
 * Lays out the inside of the key's sheet: the title bar, then sensors, door state, the car picture
 * with its controls, a line and the car's details. Whether the sheet is open is decided outside
 * and handed down, and a press on the title goes back up through `switchBottomSheet`. The content
 * stays mounted while the sheet is closed.
 */
import { StyleSheet, View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { NEWER_COLORS } from '@/base/look/newerPalettes';
import { PAGE_PADDING } from '@/shared/pages/PageFrame';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';
import { FocusStart } from '@packages/ui-kit/layers/FocusStart';
import { outOfReach } from '@packages/ui-kit/layers/outOfReach';

import { CarInfo } from './CarInfo';
import { CarManagement } from './CarManagement';
import { DoorsState } from './DoorsState';
import { Sensors } from './Sensors';
import { useVehicle } from './useVehicle';
import { ZentrikBackground } from './ZentrikBackground';
import { ZentrikDash } from './ZentrikDash';
import { ZentrikTitle } from './ZentrikTitle';

type ZentrikProps = {
  switchBottomSheet: () => void;
  /** 0: only the bar is in sight. */
  animatedIndex: SharedValue<number>;
  /**
   * While false, the content gets the `outOfReach` props. `FocusStart` is mounted afresh with each
   * opening.
   */
  isOpen: boolean;
};

export function Zentrik({ switchBottomSheet, animatedIndex, isOpen }: ZentrikProps) {
  const { bottom } = useSafeAreaInsets();
  const { simId } = useVehicle();
  return (
    <>
      <ZentrikTitle onPress={switchBottomSheet} animatedIndex={animatedIndex} isOpen={isOpen} />
      <View style={styles.content} {...(!isOpen && outOfReach)}>
        {isOpen && <FocusStart />}
        <Sensors />
        <DoorsState isLive={isOpen} />
        <ZentrikBackground>
          {/* Another car begins anew: no question, lock or half-held button of the one before is left. */}
          <CarManagement key={simId} />
        </ZentrikBackground>
        <View style={[styles.info, { paddingBottom: bottom + scaleHorizontal(12) }]}>
          <ZentrikDash innerStyle={styles.dash} />
          <CarInfo />
        </View>
      </View>
    </>
  );
}

/**
 * The negative `zIndex` lets the title's strip, which hangs down over the content while the sheet
 * is closed, be painted above it although the content comes later in the tree.
 */
const styles = StyleSheet.create({
  content: { flex: 1, justifyContent: 'space-between', zIndex: -1, paddingTop: scaleVertical(18) },
  info: { gap: scaleHorizontal(12), paddingHorizontal: PAGE_PADDING },
  dash: { backgroundColor: NEWER_COLORS.SEPARATOR_GRAY },
});
