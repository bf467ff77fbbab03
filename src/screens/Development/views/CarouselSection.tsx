/*
 * Compares two carousels over the same slides, one starting at the left edge and one centred. Both
 * share the function that draws a slide, so a press in either changes the same text. The position
 * is followed for the first carousel alone, which drives the dots and the name in front.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { Touchable } from '@/shared/buttons/Touchable';
import { DotsIndicator } from '@/shared/DotsIndicator';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { SCREEN_PADDING } from '@packages/scaling';
import { Carousel } from '@platform/Carousel';

import { Section } from '../Section';

const slides = ['One', 'Two', 'Three', 'Four'];

/** Slides narrower than their strip, from the left edge and centred. */
export function CarouselSection() {
  // The strip is the window less the padding on both sides. With a window of 400 and a padding of
  // 20 it would be 360, and a slide of 0.8 would take 288.
  const width = useWindowDimensions().width - 2 * SCREEN_PADDING;
  const [index, setIndex] = useState(0);
  const [pressed, setPressed] = useState('nothing');

  const renderItem = ({ item }: { item: string }) => (
    <Touchable style={styles.slide} onPress={() => setPressed(item)}>
      <TextVelmora size={20}>{item}</TextVelmora>
    </Touchable>
  );
  return (
    <Section title="Carousel">
      <Carousel
        width={width}
        height={120}
        slideWidth={width * 0.8}
        data={slides}
        renderItem={renderItem}
        onSnapToItem={setIndex}
      />
      <DotsIndicator count={slides.length} scrollIndex={index} />
      <TextVelmora size={14}>{`in front: ${slides[index]}, pressed: ${pressed}`}</TextVelmora>
      <Carousel
        width={width}
        height={120}
        slideWidth={width * 0.8}
        isCentred
        data={slides}
        renderItem={renderItem}
      />
    </Section>
  );
}

/**
 * The right margin lies within the slide's own width, so it forms the gap between neighbours
 * without changing the step.
 */
const styles = StyleSheet.create({
  slide: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    marginRight: 12,
    borderRadius: 6,
    backgroundColor: APP_COLORS.SMOKE_LIGHT,
  },
});
