/*
 * Shows a car's pictures in a swipeable carousel with a row of dots below it. The shown position
 * lives in index: the carousel reports it after a swipe, and the dots and the turn props read it.
 * The turn props work the other way round and scroll the carousel through its ref. Without paths
 * there is no carousel, and with a single path there is neither swiping nor dots.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { getSizedImageUrl } from '@/base/getSizedImageUrl';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import { CustomFastImage } from '@/shared/CustomFastImage';
import { PAGE_PADDING } from '@/shared/pages/PageFrame';
import { useTurnProps } from '@/shared/useTurnProps';
import { scaleCircle, scaleHorizontal, scaleVertical } from '@packages/scaling';
import { Carousel } from '@platform/Carousel';
import type { CarouselRef } from '@platform/Carousel';

/** `width` is the window's: the pictures reach from edge to edge of a padded page. */
type GalleryProps = { paths: string[]; width: number };

/** The pictures of a car, one for each swipe. */
export function Gallery({ paths, width }: GalleryProps) {
  const carousel = useRef<CarouselRef>(null);
  const [index, setIndex] = useState(0);
  // Only moves the carousel and leaves index to onSnapToItem, so the dots follow what the carousel
  // reports. The ref is null while there are no pictures, hence the optional call.
  const turnProps = useTurnProps(paths.length, index, (next) => carousel.current?.scrollTo(next));
  return (
    <View style={styles.block}>
      {paths.length > 0 && (
        <Carousel
          ref={carousel}
          width={width}
          height={width * PROPORTIONS}
          data={paths}
          scrollEnabled={paths.length > 1}
          onSnapToItem={setIndex}
          renderItem={({ item }) => (
            <CustomFastImage source={{ uri: getSizedImageUrl(item) }} style={styles.picture} />
          )}
        />
      )}
      <View {...turnProps} style={styles.dots}>
        {paths.length > 1 &&
          paths.map((path, place) => (
            <View key={`${path}_${place}`} style={[styles.dot, place === index && styles.current]} />
          ))}
      </View>
    </View>
  );
}

/** Of a car seen from the front; the other views are lower. */
const PROPORTIONS = 0.45;

/**
 * The negative margin undoes the page's padding on both sides and makes room for the window-wide
 * carousel. The row of dots has a fixed height, so it takes the same space without dots.
 */
const styles = StyleSheet.create({
  block: { marginHorizontal: -PAGE_PADDING },
  picture: { width: '100%', height: '100%' },
  dots: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaleHorizontal(8),
    height: scaleHorizontal(20),
    marginTop: scaleVertical(8),
    marginBottom: scaleVertical(16),
  },
  dot: { ...scaleCircle(6), backgroundColor: APP_COLORS.INACTIVE_DOTS, opacity: 0.5 },
  current: { borderWidth: 2, borderColor: APP_COLORS.INACTIVE_DOTS, backgroundColor: APP_COLORS.WHITE },
});
