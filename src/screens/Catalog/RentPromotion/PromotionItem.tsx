/*
 * Draws one promotional item across the width of the screen, as a film or a picture, with its
 * description on top. The type guard isFreedomPromoVideosItem picks between the two. A film has no
 * height until it has loaded and told its size, and it is paused while its screen is out of focus.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { isFreedomPromoVideosItem } from '@/api/catalog';
import type { PromoItem } from '@/api/catalog';
import { getSizedImageUrl } from '@/base/getSizedImageUrl';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import { ServerPicture } from '@/shared/pictures/ServerPicture';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { SCREEN_WIDTH, scale } from '@packages/scaling';
import { Video } from '@platform/Video';

/** A film or a picture from edge to edge, and what is said about it. */
export const PromotionItem = ({ item }: { item: PromoItem }) => (
  <View>
    {isFreedomPromoVideosItem(item) ? (
      <Film path={item.video!} />
    ) : (
      <ServerPicture path={item.path ?? ''} width={SCREEN_WIDTH} />
    )}
    <TextVelmora
      font="VelmoraSansHeadMedium"
      size={14}
      lineHeight={20}
      color={item.color ?? APP_COLORS.WHITE}
      style={styles.description}
    >
      {item.description}
    </TextVelmora>
  </View>
);

function Film({ path }: { path: string }) {
  const isFocused = useIsFocused();
  const [height, setHeight] = useState<number>(); // known once the film is
  // The height keeps the film's proportions: 1920 by 1080 on a screen 390 wide gives 1080 * 390 /
  // 1920, about 219.
  return (
    <Video
      kind="clip"
      source={getSizedImageUrl(path)}
      isPaused={!isFocused}
      style={{ width: SCREEN_WIDTH, height }}
      onLoad={(size) => setHeight((size.height * SCREEN_WIDTH) / size.width)}
    />
  );
}

/**
 * Being absolute, the text lies over the lower edge and adds nothing to the height of the item.
 */
const styles = StyleSheet.create({
  description: { position: 'absolute', right: 0, bottom: 0, left: 0, padding: scale(24, 'width') },
});
