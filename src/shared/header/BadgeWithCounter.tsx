import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { scaleCircle, scaleHorizontal } from '@packages/scaling';

/** Lies over the upper right corner of an icon. */
export const BadgeWithCounter = ({ unread }: { unread: number }) => (
  <View style={styles.badge}>
    <TextVelmora font="VelmoraSansTextBold" size={10} lineHeight={16} color={APP_COLORS.WHITE}>
      {unread > 99 ? '99+' : unread}
    </TextVelmora>
  </View>
);

const { width, height, borderRadius } = scaleCircle(16);

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: scaleHorizontal(-7),
    right: scaleHorizontal(-9), // long numbers grow over the icon, not out of the window
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: width,
    height,
    paddingHorizontal: scaleHorizontal(4),
    borderRadius,
    backgroundColor: APP_COLORS.FIRE_RED_3,
  },
});
