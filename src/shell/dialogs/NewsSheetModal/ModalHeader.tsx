/*
 * Draws the title of a news page and, where there is one, a badge to the right of it.
 */
import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';

type ModalHeaderProps = { title: string; badge?: string };

export const ModalHeader = ({ title, badge }: ModalHeaderProps) => (
  <View style={styles.row}>
    <TextVelmora look="pageTitle" style={styles.title}>
      {title}
    </TextVelmora>
    {badge && (
      <TextVelmora look="pill" font="VelmoraSansTextBold" color={APP_COLORS.WHITE} style={styles.badge}>
        {badge}
      </TextVelmora>
    )}
  </View>
);

/**
 * React Native does not shrink elements by default. With `flexShrink` a long title wraps within
 * the row instead of pushing the badge out of it, while the badge keeps its own width.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleHorizontal(12),
    paddingTop: scaleVertical(8),
    paddingHorizontal: scaleHorizontal(16),
  },
  title: { flexShrink: 1 },
  badge: {
    paddingHorizontal: scaleHorizontal(12),
    borderRadius: scaleVertical(12),
    backgroundColor: APP_COLORS.VELMORA_BLUE,
  },
});
