/*
 * Shows photos in a strip that is swiped sideways, and opens the current one on the whole screen.
 * The index of the active slide ties the parts together: the strip sets it on coming to rest, the
 * dots show it, and the viewer starts from it. A turn of the dots doesn't set the index but
 * scrolls the strip through its ref.
 */
import { Image } from 'expo-image';
import X from 'lucide-react-native/icons/x';
import { useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { Touchable } from '@/shared/buttons/Touchable';
import { ExtendedModal } from '@/shared/dialogs/ExtendedModal';
import { DotsIndicator } from '@/shared/DotsIndicator';
import { Icon } from '@/shared/Icon';
import { PAGE_PADDING } from '@/shared/pages/PageFrame';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';
import { Carousel } from '@platform/Carousel';
import type { CarouselRef } from '@platform/Carousel';
import { PhotoViewer } from '@platform/PhotoViewer';

/**
 * An upper bound for the photo's width; a narrow window gives less.
 */
const PHOTO_WIDTH = 310;

/** The camera's photos, which lie on other hosts. A press shows one on the whole screen. */
export function PhotoCarousel({ photos = [] }: { photos?: string[] }) {
  const { getLocale } = useLocale();
  const { width } = useWindowDimensions();
  const insets = useSafeAreaInsets();
  const carousel = useRef<CarouselRef>(null);
  const [activeDotIndex, setActiveDotIndex] = useState(0);
  const [isVisible, setIsVisible] = useState(false);
  // With a padding of 16, for example, a window 320 wide gives a photo of 288 by 192, while one
  // 400 wide would leave 368 and is held at 310.
  const photo = { width: Math.min(PHOTO_WIDTH, width - 2 * PAGE_PADDING), aspectRatio: 3 / 2 };
  const shown = photos.filter((address) => address.toLowerCase().includes('https://'));
  // Has to stay below the hooks, which React needs to run in the same order on every render.
  if (!shown.length) return null;

  const close = () => setIsVisible(false);
  // Only the active slide can be pressed. The press itself passes no index, so this is what makes
  // the viewer open at the photo that was touched.
  return (
    <View style={styles.block}>
      <TextVelmora look="blockTitle" locale="photos_by_camera" />
      <View style={styles.strip}>
        <Carousel
          ref={carousel}
          data={shown}
          width={width}
          height={photo.width / photo.aspectRatio}
          slideWidth={photo.width + GAP}
          onSnapToItem={setActiveDotIndex}
          renderItem={({ item, index }) => (
            <Touchable
              disabled={index !== activeDotIndex}
              accessibilityLabel={`${getLocale('photos_by_camera')}, ${index + 1}`}
              style={styles.slide}
              onPress={() => setIsVisible(true)}
            >
              <Image source={{ uri: item }} contentFit="contain" style={[styles.photo, photo]} />
            </Touchable>
          )}
        />
      </View>
      {shown.length > 1 && (
        <DotsIndicator
          count={shown.length}
          scrollIndex={activeDotIndex}
          onTurn={(next) => carousel.current?.scrollTo(next)}
        />
      )}
      <ExtendedModal visible={isVisible} animationType="fade" onRequestClose={close}>
        <View style={styles.viewer}>
          <PhotoViewer photos={shown} startIndex={activeDotIndex} onClose={close} />
          <Touchable
            accessibilityLabel={getLocale('close')}
            style={[styles.close, { top: insets.top + scaleVertical(8) }]}
            onPress={close}
          >
            <Icon of={X} color={APP_COLORS.WHITE} />
          </Touchable>
        </View>
      </ExtendedModal>
    </View>
  );
}

/**
 * Part of the strip's step from slide to slide, beside the photo's width. It can stand below the
 * component, which reads it only on rendering, when the module has already run.
 */
const GAP = scaleHorizontal(12);

/**
 * The strip's negative margins undo the page's padding, so that slides can run to the window's
 * edges; the margin of each slide then brings its photo back in line with the title.
 */
const styles = StyleSheet.create({
  block: { gap: scaleHorizontal(12), marginTop: scaleVertical(12) },
  strip: { marginHorizontal: -PAGE_PADDING },
  slide: { marginLeft: PAGE_PADDING },
  photo: { borderRadius: 8, backgroundColor: APP_COLORS.VERY_LIGHT_PINK },
  viewer: { flex: 1, backgroundColor: '#000000' },
  close: {
    position: 'absolute',
    right: scaleHorizontal(6),
    alignItems: 'center',
    justifyContent: 'center',
    width: scaleHorizontal(44),
    height: scaleHorizontal(44),
  },
});
