/*
 * Adds these routes and their params to React Navigation's global list, against which `navigate`
 * calls are type-checked. The imports make this a module, hence `declare global`.
 */
import type { VehicleId } from '@/api/VehicleId';

import type { Benefits } from './getBenefitPlaces';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      /**
       * `undefined` in the union lets a caller navigate without params, so the screen has to read
       * them with `?.`.
       */
      YearPromotionBenefitSelection: { hasPreOrder?: boolean } | undefined;
      LoyaltyExtendSubscribe: {
        promo?: Benefits;
        vehicleId: VehicleId;
        sessionId: string;
      };
      RentPromotionCar: undefined;
      PriorityRentWelcome: undefined;
      NewRentBonusWelcome: { title?: string; yearPromotion: Benefits };
      /**
       * `undefined` alone means that the route takes no params.
       */
      NewYearGameHandler: undefined;
      NewYearGameAccept:
        | {
            sessionParams?: { simId?: string; vehicleId?: VehicleId };
            /** Joins the game by itself as soon as that is possible. */
            needCheckAccess?: boolean;
            joinPromoAccess?: boolean;
            ident?: string;
          }
        | undefined;
      NewYearGameRating: undefined;
      NewYearGameMap: undefined;
      NewYearGameTakePresent: undefined;
    }
  }
}
