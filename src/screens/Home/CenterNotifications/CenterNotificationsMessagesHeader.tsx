/*
 * Draws a section title as a coloured pill on a white strip, with the read flag choosing between
 * grey and blue.
 */
import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';

/**
 * The title arrives already translated, and read describes the whole section, not one message.
 */
type CenterNotificationsMessagesHeaderProps = { title: string; read: boolean };

export const CenterNotificationsMessagesHeader = ({
  title,
  read,
}: CenterNotificationsMessagesHeaderProps) => (
  <View style={styles.strip}>
    <View style={[styles.pill, read && styles.read]}>
      <TextVelmora
        look="pill"
        font="VelmoraSansTextMedium"
        accessibilityRole="header"
        color={read ? APP_COLORS.TEXT_DARK_GRAY_3 : APP_COLORS.VELMORA_BLUE}
        upperCase
      >
        {title}
      </TextVelmora>
    </View>
  </View>
);

/**
 * Without flex-start the pill would stretch across the strip instead of being as wide as its
 * title. The read style comes second in the list, so its background replaces the pill's.
 */
const styles = StyleSheet.create({
  // The messages pass below it.
  strip: {
    alignItems: 'flex-start',
    paddingHorizontal: scaleHorizontal(16),
    paddingTop: scaleVertical(16),
    paddingBottom: scaleVertical(12),
    backgroundColor: APP_COLORS.WHITE,
  },
  pill: {
    paddingHorizontal: scaleHorizontal(12),
    borderRadius: scaleHorizontal(12),
    backgroundColor: APP_COLORS.LIGHT_BLUE,
  },
  read: { backgroundColor: APP_COLORS.VERY_LIGHT_PINK },
});
