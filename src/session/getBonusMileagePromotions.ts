import { isGoodAnswer } from '@/api/isGoodAnswer';
import { getBonusMileage } from '@/api/promotions';
import { TARIFFS } from '@/base/tariffs';
import { setPromoBonusMileage } from '@/store/promotions/promotionsSlice';
import { store } from '@/store/store';

/** Loads the bonus kilometres of every tariff. */
export const getBonusMileagePromotions = (token: string) =>
  store.dispatch(async (dispatch) => {
    await Promise.all(
      Object.values(TARIFFS).map(async ({ ID }) => {
        const tariff = ID.toUpperCase();
        const bonusMileage = await getBonusMileage(token, tariff);
        // Screens add the number to others: a failure must not take its place.
        if (isGoodAnswer(bonusMileage)) dispatch(setPromoBonusMileage({ tariff, bonusMileage }));
      }),
    );
  });
