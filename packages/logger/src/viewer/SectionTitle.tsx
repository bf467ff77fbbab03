/*
 * Draws the heading bar of a section; LogPanel leaves it out where a section has no title.
 */
import { StyleSheet, Text } from 'react-native';

import { scaleFontSize, scaleHorizontal } from '@packages/scaling';

import { LOG_COLORS } from './LOG_COLORS';

/** Stands above the entries of one session. */
export const SectionTitle = ({ title }: { title: string }) => <Text style={styles.title}>{title}</Text>;

/**
 * The dark ground and the red line below set the bar apart from the white panel.
 */
const styles = StyleSheet.create({
  title: {
    padding: scaleHorizontal(8),
    fontSize: scaleFontSize(12),
    fontWeight: 'bold',
    color: LOG_COLORS.WHITE,
    backgroundColor: LOG_COLORS.DARK_BLUE,
    borderBottomWidth: 2,
    borderBottomColor: LOG_COLORS.FIRE_RED,
  },
});
