/*
 * Puts a `FlatList` between a fixed `top` and `bottom`. One call of `useHiddenContent` serves both
 * parts: the list gets its handlers, and the frame gets what they find out, to draw its lines by.
 */
import type { Ref } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import type { FlatListProps } from 'react-native';

import { scaleHorizontal, scaleVertical } from '@packages/scaling';

import { PageFrame, useContentStyle } from './PageFrame';
import type { PageFrameProps } from './PageFrame';
import { useHiddenContent } from './useHiddenContent';
import type { TakenProps } from './useHiddenContent';

export type ListPageProps<Item> = Omit<PageFrameProps, 'isOnBlue'> &
  Omit<FlatListProps<Item>, 'style' | TakenProps> & { ref?: Ref<FlatList<Item>> };

/** A `Page` of one long list, of which only the part in sight is drawn. */
export function ListPage<Item>({ top, bottom, contentContainerStyle, ...rest }: ListPageProps<Item>) {
  const { hidden, handlers } = useHiddenContent();
  const contentStyle = useContentStyle(Boolean(bottom));
  // The order of the props matters: `rest` may replace the defaults above it, but not the
  // `handlers` below it, without which the frame's lines would no longer follow the list.
  return (
    <PageFrame top={top} bottom={bottom} {...hidden}>
      <FlatList
        alwaysBounceVertical={false}
        keyboardShouldPersistTaps="handled"
        ListHeaderComponentStyle={styles.header}
        {...rest}
        {...handlers}
        contentContainerStyle={[contentStyle, styles.list, contentContainerStyle]}
      />
    </PageFrame>
  );
}

/**
 * The list's `gap` also falls between the header and the first item, so the header's margin adds
 * just what is lacking: unscaled, 12 + (24 - 12) = 24.
 */
const GAP = scaleHorizontal(12);

const styles = StyleSheet.create({
  list: { gap: GAP },
  header: { marginBottom: scaleVertical(24) - GAP },
});
