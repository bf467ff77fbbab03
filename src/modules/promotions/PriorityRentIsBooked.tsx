import type { ClientBanner } from '@/api/banners';
import type { PreBookedVehicle } from '@/api/client';

type PriorityRentIsBookedProps = {
  vehicle: PreBookedVehicle;
  /** The loyalty banner, from `selectClientBannerLoyalty`. */
  yearPromotion?: ClientBanner | null;
};

/** The next car is set aside and waits for its payment. Draws nothing yet. */
export const PriorityRentIsBooked = (_props: PriorityRentIsBookedProps) => null;
