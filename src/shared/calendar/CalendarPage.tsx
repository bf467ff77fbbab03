import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { PAGE_PADDING } from '@/shared/pages/PageFrame';
import { scaleHorizontal } from '@packages/scaling';

type CalendarPageProps = {
  /** Stays above the months: what has been chosen. */
  top?: ReactNode;
  /** The months, and a `ContinueBar` as the last. */
  children: ReactNode;
};

/** A page whose months alone scroll. */
export const CalendarPage = ({ top, children }: CalendarPageProps) => (
  <View style={styles.page}>
    {top && <View style={styles.top}>{top}</View>}
    <View style={styles.line} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: APP_COLORS.WHITE },
  top: {
    paddingHorizontal: PAGE_PADDING,
    paddingTop: scaleHorizontal(12),
    paddingBottom: scaleHorizontal(16),
  },
  line: { height: 1, backgroundColor: APP_COLORS.VERY_LIGHT_PINK },
});
