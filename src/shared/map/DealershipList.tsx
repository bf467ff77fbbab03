/*
 * Shows the dealerships as numbered rows in a scroll view and gives the parent a handle to scroll
 * to one of them. Each row registers its native view under its dealership, while scroll and layout
 * events keep the visible stretch up to date. `scrollToItem` needs both: it looks up the row,
 * measures it and compares it with that stretch.
 */
import { useImperativeHandle, useRef } from 'react';
import type { ReactNode, Ref } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { HostInstance, ScrollViewInstance, StyleProp, ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { RowSeparator } from '@/shared/RowSeparator';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';
import { afterInteractions } from '@platform/afterInteractions';

import { DealershipRow } from './DealershipRow';
import type { NearDealership } from './dealershipRules';

export type DealershipListHandle = {
  /** Brings a row into sight: to the top, or only as far as it takes to see all of it. */
  scrollToItem(dealership: NearDealership, place: 'top' | 'inSight'): void;
};

type DealershipListProps = {
  ref?: Ref<DealershipListHandle>;
  dealerships: NearDealership[];
  chosen?: NearDealership;
  onPress: (dealership: NearDealership) => void;
  /** Stands under the chosen row. */
  button: ReactNode;
  /** What stands between the heading and the rows. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

export function DealershipList({
  ref,
  dealerships,
  chosen,
  onPress,
  button,
  children,
  style,
}: DealershipListProps) {
  const insets = useSafeAreaInsets();
  const scrollView = useRef<ScrollViewInstance>(null);
  // Keyed by the object itself, not its id: `scrollToItem` finds a row only for the very object
  // that was drawn.
  const itemsCardRef = useRef(new Map<NearDealership, HostInstance>());
  // A ref and not state, so that scrolling doesn't draw the list anew.
  const sight = useRef({ offset: 0, height: 0 });

  useImperativeHandle(ref, () => ({
    scrollToItem(dealership, place) {
      afterInteractions(() => {
        const list = scrollView.current;
        const content = list?.getInnerViewRef();
        if (!list || !content) return;
        // Measured against the content, not the screen, so `top` can be used as a scroll offset
        // whatever the present position. A dealership without a row is passed over.
        itemsCardRef.current.get(dealership)?.measureLayout(content, (_left, top, _width, height) => {
          const { offset, height: room } = sight.current;
          // With offset 100 and room 500, a row at 550 of height 120 ends at 670, below 600: the
          // list goes to 170, and the row ends at the lower edge. A row higher than the room goes
          // to its top instead, through `Math.min`.
          if (place === 'top') list.scrollTo({ y: top });
          else if (top + height > offset + room) list.scrollTo({ y: Math.min(top, top + height - room) });
        });
      });
    },
  }));

  return (
    <ScrollView
      ref={scrollView}
      scrollEventThrottle={32}
      onScroll={({ nativeEvent }) => void (sight.current.offset = nativeEvent.contentOffset.y)}
      onLayout={({ nativeEvent }) => void (sight.current.height = nativeEvent.layout.height)}
      style={style}
      contentContainerStyle={[styles.content, { paddingBottom: scaleVertical(16) + insets.bottom }]}
    >
      <RowSeparator locale="select_dealership" />
      {children}
      {dealerships.map((dealership, index) => (
        <DealershipRow
          key={dealership.last_id}
          rowRef={(row) => {
            // When a row is drawn with a new function, React first calls the old one with null and
            // then the new one with the view, so the entry is removed and set again.
            if (row) itemsCardRef.current.set(dealership, row);
            else itemsCardRef.current.delete(dealership);
          }}
          dealership={dealership}
          number={index + 1}
          isChosen={dealership === chosen}
          onPress={() => onPress(dealership)}
        >
          {dealership === chosen && button}
        </DealershipRow>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingHorizontal: scaleHorizontal(16), paddingTop: scaleVertical(16) },
});
