/*
 * Draws a card with the model and licence plate side by side and the car's picture centred below.
 * Each of the three is left out when it is missing, and the rest stays in place.
 */
import { StyleSheet, View } from 'react-native';

import { Quiet } from '@/shared/cards/Quiet';
import { ServerPicture } from '@/shared/pictures/ServerPicture';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { VehicleLicense } from '@/shared/texts/VehicleLicense';
import { scaleHorizontal } from '@packages/scaling';

type TFCarProps = { model?: string; license?: string; image?: string };

/** The car whose tires are changed. */
export const TFCar = ({ model, license, image }: TFCarProps) => (
  <Quiet style={styles.card}>
    <View style={styles.names}>
      {model && (
        <TextVelmora font="VelmoraSansHeadRegular" size={18} lineHeight={24} upperCase style={styles.model}>
          {model}
        </TextVelmora>
      )}
      {license && <VehicleLicense license={license} />}
    </View>
    {image && <ServerPicture path={image} width={scaleHorizontal(300)} style={styles.picture} />}
  </Quiet>
);

/**
 * `flexShrink` lets a long model name wrap. Without it the name would keep its full width and push
 * the plate out of the card.
 */
const styles = StyleSheet.create({
  card: { gap: scaleHorizontal(12), padding: scaleHorizontal(16) },
  names: { flexDirection: 'row', alignItems: 'center', gap: scaleHorizontal(16) },
  model: { flexShrink: 1 },
  picture: { alignSelf: 'center' },
});
