import type { YearPromotion } from '@/api/promotions';
import type { VehicleId } from '@/api/VehicleId';

type Gift = Pick<YearPromotion, 'benefits' | 'both'>;

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      YearPromotionBenefitSelection: { hasPreOrder?: boolean } | undefined;
      LoyaltyExtendSubscribe: {
        promo: Partial<Gift>;
        vehicleId: VehicleId;
        sessionId: string;
      };
      RentPromotionCar: undefined;
      PriorityRentWelcome: undefined;
      NewRentBonusWelcome: { title?: string; yearPromotion: Gift };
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
