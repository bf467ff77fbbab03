/*
 * Shows a message icon that opens the notification centre, with a badge on it when something is
 * unread. The count and the press handler both come from the owner.
 */
import MessageCircle from 'lucide-react-native/icons/message-circle';
import { StyleSheet, View } from 'react-native';

import { TOUCH_AREA, Touchable } from '@/shared/buttons/Touchable';
import type { TouchableProps } from '@/shared/buttons/Touchable';
import { Icon } from '@/shared/Icon';
import { useLocale } from '@packages/localisation';

import { BadgeWithCounter } from './BadgeWithCounter';

export type CenterNotificationIconProps = {
  hitSlopDefault: TouchableProps['hitSlop'];
  onPressCenterNotifications: () => void;
  unread: number;
};

export function CenterNotificationIcon({
  hitSlopDefault,
  onPressCenterNotifications,
  unread,
}: CenterNotificationIconProps) {
  const { getLocale } = useLocale();
  // The inner `View` is only as large as the icon, so the badge sits at the icon's corner and not
  // at that of the wider touch area.
  return (
    <Touchable
      accessibilityLabel={getLocale('center_notifications_header_title')}
      hitSlop={hitSlopDefault}
      style={styles.button}
      onPress={onPressCenterNotifications}
    >
      <View>
        <Icon of={MessageCircle} />
        {unread > 0 && <BadgeWithCounter unread={unread} />}
      </View>
    </Touchable>
  );
}

/**
 * Keeps the icon at the right edge of its touch area.
 */
const styles = StyleSheet.create({ button: { ...TOUCH_AREA, alignItems: 'flex-end' } });
