/*
 * Draws a sideways scrolling strip of thumbnails and, in a modal, the one that was pressed. A
 * single state value links the two: a press stores the photo's address, and closing clears it.
 * Addresses serve as keys, so they must differ within one damage.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { Touchable } from '@/shared/buttons/Touchable';
import { CustomFastImage } from '@/shared/CustomFastImage';
import { ExtendedModal } from '@/shared/dialogs/ExtendedModal';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

import { ImageFullSize } from './ImageFullSize';

/** A damage's photos at the end of its row, by their addresses. A press shows one in full size. */
export function DamagePhotos({ photos }: { photos: string[] }) {
  const { getLocale } = useLocale();
  // Tells both whether the modal is open and what it shows, so the two can't disagree.
  const [imageUrl, setImageUrl] = useState('');
  // Shared by the button in the full-size view and the system's request to close.
  const close = () => setImageUrl('');
  return (
    <>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.strip}
        contentContainerStyle={styles.photos}
      >
        {photos.map((photo, index) => (
          <Touchable
            key={photo}
            accessibilityLabel={`${getLocale('photo')} ${index + 1}`}
            hitSlop={{ top: 5, bottom: 5, left: 4, right: 4 }}
            onPress={() => setImageUrl(photo)}
          >
            <CustomFastImage source={{ uri: photo }} resizeMode="cover" style={styles.photo} />
          </Touchable>
        ))}
      </ScrollView>
      <ExtendedModal visible={imageUrl !== ''} animationType="fade" onRequestClose={close}>
        <ImageFullSize image={imageUrl} onButtonPress={close} />
      </ExtendedModal>
    </>
  );
}

/**
 * Stands above the styles because they are computed as the module loads. The strip's width follows
 * from both sizes: before scaling, 3.5 * 34 + 3 * 8 = 143.
 */
const SIZE = scaleHorizontal(34);
const GAP = scaleHorizontal(8);

const styles = StyleSheet.create({
  // Of a fourth photo one sees enough to know that there are more.
  strip: { flexGrow: 0, flexShrink: 0, maxWidth: 3.5 * SIZE + 3 * GAP },
  photos: { gap: GAP },
  photo: { width: SIZE, height: SIZE, borderRadius: 4, backgroundColor: APP_COLORS.VERY_LIGHT_PINK },
});
