import { getActiveDrivings } from '@/api/driving';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import { getFreedomModelTariffs } from '@/api/orgCatalog';
import type { ScreenProps } from '@/base/ScreenProps';
import { isTariffFreedomBusiness } from '@/base/tariffs';
import { useAnswer } from '@/shared/useAnswer';

import { getPriced } from '../getPriced';
import { ORG_PRODUCT, ORG_USER_TYPE } from '../orgOffers';
import { RentGoingDisclaimer } from '../RentGoingDisclaimer';
import { TariffCard } from '../TariffCard';
import { useReturnToRent } from '../useReturnToRent';
import { YearTariffPage } from '../YearTariffPage';

/** The plans of a car for companies. A running rent keeps the customer from choosing one. */
export function OrgModelTariffList({ navigation, route }: ScreenProps<'OrgModelTariffList'>) {
  const { model, engine, color } = route.params;
  const returnToRent = useReturnToRent();
  const { answer: tariffs, ...loading } = useAnswer(async () => {
    const all = getPriced(await getFreedomModelTariffs(model, engine, color, ORG_PRODUCT, ORG_USER_TYPE));
    return isGoodAnswer(all) ? all.filter(({ plan }) => plan === 'FULL') : all;
  }, [model, engine, color]);
  const { answer: rents } = useAnswer(getActiveDrivings, []);
  const hasRent = rents?.some(({ type_order }) => isTariffFreedomBusiness(type_order));

  return (
    <YearTariffPage
      tariffs={tariffs}
      loading={loading}
      renderTariff={({ price, limit, limit_price }, index) => (
        <TariffCard
          key={index}
          totalLabel="mileage_limit_per_year"
          months={12}
          mileage={limit}
          finePrice={limit_price}
          price={price}
          disabled={hasRent}
          onPress={() => navigation.navigate('OrgRentCalendar', { model, engine, color, price })}
        />
      )}
    >
      {hasRent && <RentGoingDisclaimer rentModelTariff onPress={returnToRent} />}
    </YearTariffPage>
  );
}
