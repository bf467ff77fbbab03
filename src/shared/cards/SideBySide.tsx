import { Children } from 'react';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { PAGE_PADDING } from '@/shared/pages/PageFrame';
import { scaleHorizontal } from '@packages/scaling';

/** Notices or cards in one line of a page: a single one fills it, more are swiped. */
export function SideBySide({ children }: { children: ReactNode }) {
  const items = Children.toArray(children);
  if (items.length < 2) return items;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      decelerationRate="fast"
      snapToInterval={WIDTH + GAP}
      style={styles.strip}
      contentContainerStyle={styles.items}
    >
      {items.map((item, index) => (
        <View key={index} style={styles.item}>
          {item}
        </View>
      ))}
    </ScrollView>
  );
}

const WIDTH = scaleHorizontal(287);
const GAP = scaleHorizontal(16);

const styles = StyleSheet.create({
  // From edge to edge of the window, with room for the shadows of cards.
  strip: { flexGrow: 0, marginHorizontal: -PAGE_PADDING, marginVertical: scaleHorizontal(-16) },
  items: { gap: GAP, paddingHorizontal: PAGE_PADDING, paddingVertical: scaleHorizontal(16) },
  item: { width: WIDTH },
});
