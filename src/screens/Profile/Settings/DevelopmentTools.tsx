import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { StepButton } from '@/shared/buttons/StepButton';
import { scaleVertical } from '@packages/scaling';
import { keyValueStorage } from '@platform/keyValueStorage';
import { restart } from '@platform/restart';

import { DebugFonts } from './DebugFonts';

/** The next start removes the secrets too: see `createStateStorage`. */
async function clearStorage() {
  await keyValueStorage.clear();
  restart();
}

export const DevelopmentTools = () => (
  <View style={styles.tools}>
    <DebugFonts />
    <StepButton style={styles.button} onPress={() => void clearStorage()}>
      Clear storage and restart app
    </StepButton>
  </View>
);

const styles = StyleSheet.create({
  tools: { gap: scaleVertical(12) },
  button: { backgroundColor: APP_COLORS.GUARDSMAN_RED },
});
