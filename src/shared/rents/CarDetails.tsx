/*
 * Shows a card with two sides and fades from one to the other. `CarDetails` owns the turning: a
 * press changes the wished side, the shown side fades out, and a timer then swaps it and lets the
 * new one fade in. `Front` and `Back` hold no state of their own; both get the same props and ask
 * for a turn through `onTurn`. The timer and the opacity transition share `FADE`, so the swap
 * falls at the moment when nothing is visible.
 */
import CarFront from 'lucide-react-native/icons/car-front';
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import MapPin from 'lucide-react-native/icons/map-pin';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';

import type { SessionDealer, SessionVehicle } from '@/api/driving';
import { getSizedImageUrl } from '@/base/getSizedImageUrl';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import { BORDER_RADIUS_BOX_DEFAULT } from '@/base/look/defaults';
import { Touchable } from '@/shared/buttons/Touchable';
import { CustomFastImage } from '@/shared/CustomFastImage';
import { Icon } from '@/shared/Icon';
import { Badge } from '@/shared/texts/Badge';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { VehicleLicense } from '@/shared/texts/VehicleLicense';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';

type CarDetailsProps = {
  /**
   * Without a vehicle the front still stands, with its title and turning button but no picture.
   */
  vehicle?: Pick<SessionVehicle, 'model' | 'license' | 'image'>;
  dealer?: Pick<SessionDealer, 'rus_name' | 'address'>;
  /** The tariff's title, from `showTariffTitle`. */
  typeOrder?: string;
  isAdditionalDriver?: boolean;
  /** The customer wants to know more about the car. */
  showCarInfo?: () => void;
  /**
   * Puts the back's car button into its busy look; the front takes no notice of it.
   */
  isInfoPending?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The rented car. Its back says which dealership looks after it. */
export function CarDetails({ style, ...rest }: CarDetailsProps) {
  // The wished side changes at once with a press, while `isBack` follows only after the fade.
  // Their difference is the whole state of the animation, so no third flag can fall out of step
  // with them.
  const [wantsBack, setWantsBack] = useState(false);
  const [isBack, setIsBack] = useState(false);
  const isTurning = wantsBack !== isBack;

  // A press at 0 ms makes the two differ and starts the timer; at 300 ms `isBack` catches up and
  // the opacity returns to 1. With a second press at 100 ms they are equal again, the cleanup
  // drops the timer, and the same side fades back in. The cleanup also keeps a timer from firing
  // after the card has gone.
  useEffect(() => {
    if (!isTurning) return;
    const timer = setTimeout(() => setIsBack(wantsBack), FADE);
    return () => clearTimeout(timer);
  }, [isTurning, wantsBack]);

  // The two are different component types, so React mounts the new side afresh at each swap. State
  // kept inside a side would be lost by turning the card.
  const Side = isBack ? Back : Front;
  return (
    <View style={[styles.card, style]}>
      <Animated.View style={[styles.side, fading, { opacity: isTurning ? 0 : 1 }]}>
        <Side {...rest} onTurn={() => setWantsBack(!wantsBack)} />
      </Animated.View>
    </View>
  );
}

/**
 * `style` is left out because it belongs to the outer card, which stays in place while the sides
 * change.
 */
type SideProps = Omit<CarDetailsProps, 'style'> & { onTurn: () => void };

function Front({ vehicle, typeOrder, isAdditionalDriver, onTurn }: SideProps) {
  const { getLocale } = useLocale();
  return (
    <>
      <View style={styles.header}>
        <View style={styles.title}>
          <TextVelmora font="VelmoraSansHeadBold" size={28} lineHeight={35} accessibilityRole="header">
            {typeOrder}
          </TextVelmora>
          {isAdditionalDriver && <Badge kind="current" locale="additional_driver" />}
        </View>
        <Touchable hitSlop={12} accessibilityLabel={getLocale('car_info')} onPress={onTurn}>
          <Icon of={ChevronRight} />
        </Touchable>
      </View>
      <View style={styles.model}>
        <TextVelmora font="VelmoraSansHeadRegular" size={20} lineHeight={28} upperCase>
          {vehicle?.model}
        </TextVelmora>
        <VehicleLicense license={vehicle?.license} size={16} />
      </View>
      {vehicle?.image && (
        <CustomFastImage source={{ uri: getSizedImageUrl(vehicle.image) }} style={styles.picture} />
      )}
    </>
  );
}

/**
 * Name and address are joined only where they exist: "North" and "Main St 1" print as "North,"
 * with the address on the next line, while a name alone prints without a comma.
 */
function Back({ dealer, showCarInfo, isInfoPending, onTurn }: SideProps) {
  const { getLocale } = useLocale();
  return (
    <>
      <View style={styles.row}>
        <Touchable hitSlop={12} accessibilityLabel={getLocale('back')} onPress={onTurn}>
          <Icon of={ChevronLeft} />
        </Touchable>
        <TextVelmora size={16} lineHeight={20} locale="service_info" style={styles.text} />
      </View>
      <View style={[styles.row, styles.lowerRow]}>
        <Icon of={MapPin} color={APP_COLORS.VELMORA_BLUE} />
        <TextVelmora look="text" style={styles.text}>
          {[dealer?.rus_name, dealer?.address].filter(Boolean).join(',\n')}
        </TextVelmora>
      </View>
      <Touchable aria-busy={isInfoPending} style={[styles.row, styles.lowerRow]} onPress={showCarInfo}>
        <Icon of={CarFront} isPending={isInfoPending} />
        <TextVelmora look="text" locale="car_info" decoration style={styles.text} />
      </Touchable>
    </>
  );
}

/** Milliseconds in which a side goes, and the other one comes. */
const FADE = 300;
/**
 * Must last as long as the timer in `CarDetails`: a longer transition would let the side change
 * while it can still be seen.
 */
const fading = { transitionProperty: 'opacity', transitionDuration: FADE } as const;

const styles = StyleSheet.create({
  card: {
    height: scaleVertical(245),
    padding: scaleHorizontal(16),
    borderRadius: BORDER_RADIUS_BOX_DEFAULT,
    backgroundColor: APP_COLORS.VERY_LIGHT_PINK,
  },
  side: { flex: 1 },
  header: { flexDirection: 'row', alignItems: 'center', gap: scaleHorizontal(12) },
  title: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: scaleHorizontal(12),
  },
  model: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: scaleHorizontal(32),
    rowGap: scaleHorizontal(4),
  },
  // As wide as the card: the car is the hero.
  picture: { flex: 1, marginTop: scaleVertical(8), marginHorizontal: scaleHorizontal(-12) },
  row: { flexDirection: 'row', gap: scaleHorizontal(16) },
  lowerRow: { marginTop: scaleVertical(22) },
  text: { flex: 1 },
});
