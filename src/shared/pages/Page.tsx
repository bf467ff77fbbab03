/*
 * Draws the texts and blocks of a screen in a `ScrollView` inside `PageFrame`. `useHiddenContent`
 * follows the scrolling: its `hidden` goes to the frame, and its `place` tells `onLayout` where
 * the view stands when a focused field has to be brought back into sight.
 */
import { useRef } from 'react';
import { ScrollView, TextInput } from 'react-native';
import type { LayoutChangeEvent, ScrollViewInstance, ScrollViewProps } from 'react-native';

import { PAGE_PADDING, PageFrame, useContentStyle } from './PageFrame';
import type { PageFrameProps } from './PageFrame';
import { PageTexts } from './PageTexts';
import type { PageTextsProps } from './PageTexts';
import { useHiddenContent } from './useHiddenContent';
import type { TakenProps } from './useHiddenContent';

export type PageProps = PageTextsProps & PageFrameProps & Omit<ScrollViewProps, 'style' | TakenProps>;

/** A screen: its title, why it is there, and its blocks, 24 apart. They scroll between `top` and `bottom`. */
export function Page({
  title,
  titleText,
  why,
  whyText,
  top,
  bottom,
  isOnBlue,
  contentContainerStyle,
  children,
  ...rest
}: PageProps) {
  const scrollView = useRef<ScrollViewInstance>(null);
  const { place, hidden, handlers } = useHiddenContent();
  const contentStyle = useContentStyle(Boolean(bottom));

  /** The keyboard leaves less room: whoever types has to see the field. In a browser it covers nothing. */
  function onLayout(event: LayoutChangeEvent) {
    // The `onLayout` below comes after `{...handlers}` and so replaces theirs; without this call
    // they would miss the event.
    handlers.onLayout(event);
    const { offset, window } = place.current;
    const content = scrollView.current?.getInnerViewRef();
    if (!content) return;
    // Measured against the content, not the screen, so that `start` can be compared with the
    // scroll offset. With no field focused, nothing happens.
    TextInput.State.currentlyFocusedInput?.()?.measureLayout(content, (_left, start, _width, height) => {
      const end = start + height + PAGE_PADDING;
      // With an offset of 100, a window of 400 and a padding of 16, a field 40 high at 450 ends at
      // 506, past 500, so the page scrolls to 106. A field that begins above the offset is left
      // where it is.
      if (start > offset && end > offset + window) scrollView.current?.scrollTo({ y: end - window });
    });
  }

  return (
    <PageFrame top={top} bottom={bottom} isOnBlue={isOnBlue} {...hidden}>
      <ScrollView
        ref={scrollView}
        alwaysBounceVertical={false}
        keyboardShouldPersistTaps="handled"
        {...rest}
        {...handlers}
        onLayout={onLayout}
        contentContainerStyle={[contentStyle, contentContainerStyle]}
      >
        <PageTexts title={title} titleText={titleText} why={why} whyText={whyText} isOnBlue={isOnBlue} />
        {children}
      </ScrollView>
    </PageFrame>
  );
}
