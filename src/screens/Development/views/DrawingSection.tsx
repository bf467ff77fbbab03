/*
 * Draws two progress rings, a gradient and a map tile in one row. A single number drives both
 * rings, and the button moves it on in steps.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { StepButton } from '@/shared/buttons/StepButton';
import { CustomFastImage } from '@/shared/CustomFastImage';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { CircularProgress } from '@platform/CircularProgress';
import { settings } from '@platform/settings';

import { Section } from '../Section';

export function DrawingSection() {
  // A share from 0 to 1. Presses lead from 0.4 to 0.6, 0.8 and 1, and the next one starts again at
  // 0. The label multiplies by 100 and rounds, which hides the floating-point remainder of 0.4 +
  // 0.2 and prints 60.
  const [progress, setProgress] = useState(0.4);
  return (
    <Section title="CircularProgress, gradient, picture">
      <View style={styles.row}>
        <CircularProgress
          size={90}
          strokeWidth={24}
          rotation={-105}
          progress={progress}
          color={APP_COLORS.VELMORA_BLUE}
          trackColor={APP_COLORS.SMOKE_LIGHT}
        />
        <CircularProgress
          size={90}
          strokeWidth={5}
          sweep={325}
          rotation={17}
          progress={progress}
          color={APP_COLORS.GUARDSMAN_RED}
          trackColor={APP_COLORS.VERY_LIGHT_PINK}
        >
          <TextVelmora size={16}>{Math.round(progress * 100)}</TextVelmora>
        </CircularProgress>
        <LinearGradient
          colors={[APP_COLORS.VELMORA_BLUE, APP_COLORS.WHITE]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 1 }}
          style={styles.box}
        />
        <CustomFastImage source={{ uri: `${settings.MAP_TILES_URL}12/2476/1280.png` }} style={styles.box} />
      </View>
      <StepButton kind="side" onPress={() => setProgress(progress >= 1 ? 0 : progress + 0.2)}>
        Fill
      </StepButton>
    </Section>
  );
}

/**
 * The two boxes share equally what the rings and the gaps of 12 leave over, and match the ring
 * size of 90 in height.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  box: { flex: 1, height: 90 },
});
