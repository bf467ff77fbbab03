/*
 * Shows banners about the customer's next rent, drawn from the store alone. The loyalty banner and
 * the pre-booked vehicle decide which items exist, and each one fades in and out by itself. Every
 * item is wrapped on its own, so a failure in one leaves the others standing.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn, FadeOut, LayoutAnimationConfig } from 'react-native-reanimated';

import { PriorityRentIsBooked } from '@/modules/promotions/PriorityRentIsBooked';
import { RentPrioritySuccess } from '@/modules/promotions/RentPrioritySuccess';
import { LoyaltyProgramBanner } from '@/shared/banners/LoyaltyProgramBanner';
import { selectClientBannerLoyalty } from '@/store/clientBanners/clientBannersSlice';
import { useAppSelector } from '@/store/useAppSelector';
import { scaleVertical } from '@packages/scaling';

import { EmbeddedPart } from './EmbeddedPart';

/** The customer's next rent: an offer, or what has become of it. */
export function PriorityBlock() {
  const loyalty = useAppSelector(selectClientBannerLoyalty);
  const vehicleID = useAppSelector((state) => state.profile.vehicleID);
  const { preBookedVehicle: ordered, preBookedSuccess } = useAppSelector((state) => state.profile.origin);
  const preBookedVehicle = ordered?.vehicleId === vehicleID ? undefined : ordered; // by now it is the present one

  // Booked and paid exclude each other through preBookedSuccess. The offer looks at the vehicle's
  // _id, not at the vehicle.
  const items = {
    offer: loyalty && !preBookedVehicle?._id && <LoyaltyProgramBanner />,
    booked: preBookedVehicle && !preBookedSuccess && (
      <PriorityRentIsBooked vehicle={preBookedVehicle} yearPromotion={loyalty} />
    ),
    paid: preBookedVehicle && preBookedSuccess && <RentPrioritySuccess vehicle={preBookedVehicle} />,
  };
  // The names become keys, so going from booked to paid is a change of elements: one fades out,
  // the other in.
  const shown = Object.entries(items).filter(([, item]) => item);
  return (
    // What is there from the start doesn't fade in.
    <LayoutAnimationConfig skipEntering>
      {shown.length > 0 && (
        <View style={styles.column}>
          {shown.map(([name, item]) => (
            <Animated.View key={name} entering={appearing} exiting={leaving}>
              <EmbeddedPart>{item}</EmbeddedPart>
            </Animated.View>
          ))}
        </View>
      )}
    </LayoutAnimationConfig>
  );
}

/**
 * The delay of 300 ms outlasts the 250 ms of fading out, so a new banner begins to appear only
 * after the old one has gone.
 */
const appearing = FadeIn.duration(600).delay(300);
const leaving = FadeOut.duration(250);

const styles = StyleSheet.create({ column: { gap: scaleVertical(16) } });
