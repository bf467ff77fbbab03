import { memo, useState } from 'react';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { getSizedImageUrl } from '@/base/getSizedImageUrl';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import { CustomFastImage } from '@/shared/CustomFastImage';
import { IMAGE_WIDTH_MODEL, scaleHorizontal } from '@packages/scaling';

type ModelInfoCardImagesProps = {
  /** Paths under the host of pictures. */
  images: string[];
  /** Without any, the pictures are pale. */
  vehiclesCount: number;
};

/** The pictures of a model; several can be swiped. */
export const ModelInfoCardImages = memo(function ModelInfoCardImages({
  images,
  vehiclesCount,
}: ModelInfoCardImagesProps) {
  const pictures = images.map((path, index) => (
    <CustomFastImage
      key={`img_${path}_${index}`}
      source={{ uri: getSizedImageUrl(path, IMAGE_WIDTH_MODEL) }}
      style={[styles.picture, vehiclesCount === 0 && styles.pale]}
    />
  ));
  if (pictures.length === 0) return null;
  return <View style={styles.block}>{pictures.length > 1 ? <Pages>{pictures}</Pages> : pictures}</View>;
});

/** A list of models holds many of them, for which the application's `Carousel` does too much. */
function Pages({ children }: { children: ReactNode[] }) {
  const [current, setCurrent] = useState(0);
  return (
    <>
      <ScrollView
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={32}
        onScroll={({ nativeEvent }) => setCurrent(Math.round(nativeEvent.contentOffset.x / WIDTH))}
        style={styles.pages}
      >
        {children}
      </ScrollView>
      <View style={styles.dots}>
        {children.map((_picture, index) => (
          <View key={index} style={[styles.dot, index === current && styles.currentDot]} />
        ))}
      </View>
    </>
  );
}

const WIDTH = scaleHorizontal(305);

const styles = StyleSheet.create({
  block: { alignItems: 'center', marginTop: scaleHorizontal(12) },
  // As high as the highest car needs, so that no card grows when its picture arrives.
  picture: { width: WIDTH, height: scaleHorizontal(140) },
  pale: { opacity: 0.4 },
  pages: { flexGrow: 0, width: WIDTH },
  dots: { flexDirection: 'row', gap: 10 },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: APP_COLORS.INACTIVE_DOTS },
  currentDot: { backgroundColor: APP_COLORS.VELMORA_BLUE },
});
