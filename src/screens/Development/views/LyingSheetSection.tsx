/*
 * Places a sheet with two resting heights over a button that counts its presses, which shows that
 * the area above the sheet still reacts. The sheet reports its place twice: as a resting index for
 * React and as a shared value that turns the arrow while it moves.
 */
import BottomSheet, { BottomSheetView } from '@gorhom/bottom-sheet';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { interpolate, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { StepButton } from '@/shared/buttons/StepButton';
import { TextVelmora } from '@/shared/texts/TextVelmora';

import { Section } from '../Section';

/** A sheet that always lies at the lower edge. What is under it stays usable. */
export function LyingSheetSection() {
  const sheet = useRef<BottomSheet>(null);
  // Changes when the sheet reaches another resting point: 0 is the height of 80, 1 that of 240.
  // The button in the sheet reads it to choose between expanding and collapsing.
  const [index, setIndex] = useState(0);
  const [presses, setPresses] = useState(0);
  const position = useSharedValue(0);
  // Follows the sheet without React renders. Halfway between the points the position is 0.5, which
  // gives 90 degrees; at the top the arrow has turned by 180.
  const turned = useAnimatedStyle(() => ({
    transform: [{ rotate: `${interpolate(position.get(), [0, 1], [0, 180])}deg` }],
  }));
  // Dynamic sizing is off so that the content's height adds no third resting point, which would
  // break the two-state logic of the button.
  return (
    <Section title="BottomSheet">
      <View style={styles.frame}>
        <StepButton kind="side" onPress={() => setPresses(presses + 1)}>
          {`Under the sheet, pressed ${presses} times`}
        </StepButton>
        <BottomSheet
          ref={sheet}
          snapPoints={[80, 240]}
          enableDynamicSizing={false}
          animatedIndex={position}
          onChange={setIndex}
          backgroundStyle={styles.sheet}
        >
          <BottomSheetView>
            <StepButton
              isGestureHandlerNeeded
              onPress={() => (index === 0 ? sheet.current?.expand() : sheet.current?.collapse())}
            >
              {`Rests at ${index}`}
            </StepButton>
            <Animated.View style={turned}>
              <TextVelmora position="center">⌃</TextVelmora>
            </Animated.View>
          </BottomSheetView>
        </BottomSheet>
      </View>
    </Section>
  );
}

const styles = StyleSheet.create({
  frame: { height: 360, overflow: 'hidden', backgroundColor: APP_COLORS.SMOKE_LIGHT },
  sheet: { backgroundColor: APP_COLORS.WHITE },
});
