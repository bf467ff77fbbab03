/*
 * Shows underlined text that reacts to a press and is announced as a link; what the press opens is
 * up to the caller's `onPress`.
 */
import { StyleSheet } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { TextVelmora } from '@/shared/TextVelmora';
import { Touchable } from '@/shared/Touchable';
import { scaleVertical } from '@packages/scaling';

/** A number or an address that leads out of the application. */
export const LinkText = ({ children, onPress }: { children: string; onPress: () => void }) => (
  <Touchable accessibilityRole="link" hitSlop={6} style={styles.link} onPress={onPress}>
    <TextVelmora size={16} lineHeight={22} color={APP_COLORS.VELMORA_BLUE} decoration>
      {children}
    </TextVelmora>
  </Touchable>
);

/**
 * With `hitSlop`, an unscaled 32 gives a touch area at least 32 + 6 + 6 = 44 high.
 */
const styles = StyleSheet.create({ link: { justifyContent: 'center', minHeight: scaleVertical(32) } });
