/*
 * Shows the name of the trim, its picture and a fixed line about unused kilometres, one below the
 * other. The name and the picture are each left out when missing, but the line stays.
 */
import { StyleSheet, View } from 'react-native';

import { Quiet } from '@/shared/cards/Quiet';
import { ServerPicture } from '@/shared/pictures/ServerPicture';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { IMAGE_WIDTH_MODEL, SCREEN_WIDTH, scaleHorizontal } from '@packages/scaling';

type CarInfoNewProps = { engine?: string; image?: string };

/** The chosen trim in its colour, and what becomes of kilometres that are left over. */
export const CarInfoNew = ({ engine, image }: CarInfoNewProps) => (
  <View style={styles.block}>
    {engine && (
      <Quiet>
        <TextVelmora font="VelmoraSansHeadBold" size={18} lineHeight={24}>
          {engine}
        </TextVelmora>
      </Quiet>
    )}
    {image && <ServerPicture path={image} width={WIDTH} size={IMAGE_WIDTH_MODEL} style={styles.picture} />}
    <TextVelmora look="text" locale="mileage_to_next_period" />
  </View>
);

/**
 * The screen less a margin of 20 on both sides, divided by 1.3: with unscaled margins, a screen of
 * 390 gives 350 / 1.3, about 269. It is worked out once, when the module loads.
 */
const WIDTH = (SCREEN_WIDTH - 2 * scaleHorizontal(20)) / 1.3;

const styles = StyleSheet.create({
  block: { gap: scaleHorizontal(12) },
  picture: { alignSelf: 'center' },
});
