/*
 * Lays an icon of fixed size beside a translated sentence.
 */
import type { LucideIcon } from 'lucide-react-native';
import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { Icon } from '@/shared/Icon';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import type { LocaleKey } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

/** Something to know: a sentence beside its picture. */
export const InfoRow = ({ icon, textLocale }: { icon: LucideIcon; textLocale: LocaleKey }) => (
  <View style={styles.row}>
    <Icon of={icon} size={32} />
    <TextVelmora look="text" locale={textLocale} color={APP_COLORS.TEXT_DARK_GRAY} style={styles.text} />
  </View>
);

/**
 * The text takes the width that the icon and the gap leave, so a long sentence wraps beside the
 * icon instead of running past the edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: scaleHorizontal(16) },
  text: { flex: 1 },
});
