/*
 * Draws the wheel in the browser by giving the package's `Wheel` a scrolling `div` as its list.
 * Scrolling by finger, mouse or `scrollToIndex` ends in `follow`, which passes the offset to the
 * wheel and takes a pause in scroll events for the end of the movement. The refs for the mouse's
 * grip and the resting timer last between renders without causing one.
 */
import Wheel from '@quidone/react-native-wheel-picker';
import type { PickerItem, RenderListProps, WheelPickerProps } from '@quidone/react-native-wheel-picker';
import { useEffect, useImperativeHandle, useRef } from 'react';
import type { CSSProperties, PointerEvent } from 'react';

export const WheelPicker = <Item extends PickerItem<unknown>>(props: WheelPickerProps<Item>) => (
  <Wheel {...props} renderList={renderList} />
);

const renderList = <Item extends PickerItem<unknown>>(props: RenderListProps<Item>) => <List {...props} />;

/** The package's own list knows neither a place to rest nor a mouse in the browser. */
function List<Item extends PickerItem<unknown>>({
  ref,
  data,
  keyExtractor,
  renderItem,
  itemHeight,
  pickerHeight,
  initialIndex,
  scrollOffset,
  onScrollStart,
  onScrollEnd,
}: RenderListProps<Item>) {
  const list = useRef<HTMLDivElement>(null);
  /** The place on the wheel that the mouse holds. */
  const grip = useRef(0);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  useImperativeHandle(ref, () => ({
    scrollToIndex: ({ index, animated }) =>
      list.current?.scrollTo?.({ top: index * itemHeight, behavior: animated ? 'smooth' : 'instant' }),
  }));
  useEffect(() => {
    // The padding above the rows centres row i at i * itemHeight: with rows of 40 in a wheel of
    // 200 it is 80, and row 3 rests at 120.
    list.current!.scrollTop = initialIndex * itemHeight;
    return () => clearTimeout(rest.current);
  }, [initialIndex, itemHeight]);

  function follow() {
    // A pending timer means that the wheel is already moving, so a run of scroll events reports
    // one start.
    if (!rest.current) onScrollStart?.();
    scrollOffset.setValue(list.current!.scrollTop);
    clearTimeout(rest.current);
    rest.current = setTimeout(() => {
      rest.current = undefined;
      onScrollEnd();
    }, RESTING_TIME);
  }

  /** A finger turns the wheel by itself, a mouse from row to row. */
  function turn({ buttons, clientY, pointerType, currentTarget, pointerId }: PointerEvent<HTMLDivElement>) {
    if (pointerType !== 'mouse' || buttons !== 1) return;
    currentTarget.setPointerCapture(pointerId);
    // Pressing at 300 with the list at 80 makes the grip 380; dragging up to 260 asks for 120.
    // Scroll snapping then settles on a row.
    currentTarget.scrollTo({ top: grip.current - clientY, behavior: 'smooth' });
  }

  return (
    <div
      ref={list}
      tabIndex={-1}
      style={listStyle}
      onScroll={follow}
      onPointerDown={({ clientY, currentTarget }) => (grip.current = currentTarget.scrollTop + clientY)}
      onPointerMove={turn}
    >
      <div style={{ paddingBlock: (pickerHeight - itemHeight) / 2 }}>
        {data.map((item, index) => (
          <div key={keyExtractor(item, index)} style={{ scrollSnapAlign: 'center' }}>
            {renderItem({ item, index })}
          </div>
        ))}
      </div>
    </div>
  );
}

/** Milliseconds without a movement. */
const RESTING_TIME = 100;

const listStyle: CSSProperties = {
  width: '100%',
  height: '100%',
  overflowY: 'scroll',
  scrollbarWidth: 'none',
  scrollSnapType: 'y mandatory',
  userSelect: 'none',
};
