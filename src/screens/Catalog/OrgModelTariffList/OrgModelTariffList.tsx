/*
 * Loads the yearly plans for a model, engine and colour from the route params and shows those
 * marked 'FULL'. A press carries all three on to the calendar, together with the price of the
 * plan.
 */
import { getFreedomModelTariffs } from '@/api/orgCatalog';
import type { ScreenProps } from '@/base/ScreenProps';
import { useAnswer } from '@/shared/useAnswer';

import { getPriced } from '../getPriced';
import { ORG_PRODUCT, ORG_USER_TYPE } from '../orgOffers';
import { RentGoingDisclaimer } from '../RentGoingDisclaimer';
import { TariffCard } from '../TariffCard';
import { useOrgRent } from '../useOrgRent';
import { YearTariffPage } from '../YearTariffPage';

/** The plans of a car for companies. A running rent keeps the customer from choosing one. */
export function OrgModelTariffList({ navigation, route }: ScreenProps<'OrgModelTariffList'>) {
  const { model, engine, color } = route.params;
  // When set, it disables each card and shows the disclaimer that calls it, so the customer sees
  // why nothing can be chosen.
  const returnToRent = useOrgRent();
  const { answer: tariffs, ...loading } = useAnswer(
    () => getFreedomModelTariffs(model, engine, color, ORG_PRODUCT, ORG_USER_TYPE).then(getPriced),
    [model, engine, color],
  );

  // The filter keeps undefined while loading. Keys are the positions in the filtered list, and the
  // term is fixed at 12 months.
  return (
    <YearTariffPage
      tariffs={tariffs?.filter(({ plan }) => plan === 'FULL')}
      loading={loading}
      renderTariff={({ price, limit, limit_price }, index) => (
        <TariffCard
          key={index}
          totalLabel="mileage_limit_per_year"
          months={12}
          mileage={limit}
          finePrice={limit_price}
          price={price}
          disabled={Boolean(returnToRent)}
          onPress={() => navigation.navigate('OrgRentCalendar', { model, engine, color, price })}
        />
      )}
    >
      {returnToRent && <RentGoingDisclaimer rentModelTariff onPress={returnToRent} />}
    </YearTariffPage>
  );
}
