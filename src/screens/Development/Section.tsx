/*
 * Sets a title above its children with an even gap. The title is printed as it is given, not
 * looked up as a locale key.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { TextVelmora } from '@/shared/texts/TextVelmora';
import { scaleVertical } from '@packages/scaling';

/** One subject of the page, under its title. */
export function Section({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={styles.section}>
      <TextVelmora look="pageTitle">{title}</TextVelmora>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: scaleVertical(12) } });
