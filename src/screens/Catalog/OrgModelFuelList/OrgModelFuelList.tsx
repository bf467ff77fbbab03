/*
 * Loads the trims of one model for companies, drops those with availability 0 and reshapes the
 * rest into what ModelConfigurationCard takes. The reshaped object serves the card alone: a press
 * sends the trim as it was loaded on to the colours.
 */
import { getFreedomModelFuels } from '@/api/orgCatalog';
import type { OrgEngine } from '@/api/orgCatalog';
import { NBSP } from '@/base/NBSP';
import type { ScreenProps } from '@/base/ScreenProps';
import { useAnswer } from '@/shared/useAnswer';
import { useLocale } from '@packages/localisation';

import { getFuelName } from '../getFuelName';
import { getPriced } from '../getPriced';
import { ModelConfigurationCard } from '../ModelConfigurationCard';
import { ORG_PRODUCT, ORG_USER_TYPE } from '../orgOffers';
import { TrimPage } from '../TrimPage';

/** The trims of a model for companies. */
export function OrgModelFuelList({ navigation, route }: ScreenProps<'OrgModelFuelList'>) {
  const { getLocale } = useLocale();
  const { model } = route.params;
  const { answer, ...loading } = useAnswer(
    () => getFreedomModelFuels(model, ORG_PRODUCT, ORG_USER_TYPE).then(getPriced),
    [model],
  );
  // Stays undefined until there is an answer, so a running request isn't mistaken for an empty
  // list. getCountPlaces counts what is left here: of two trims with one unavailable, one remains,
  // and its seats are shown only if it is 'Engine_Vanto'.
  const trims = answer?.filter(({ availability }) => availability !== 0);

  // A trim without an engine value gets an empty name, not a unit with no number before it.
  return (
    <TrimPage
      model={model}
      trims={trims}
      loading={loading}
      renderTrim={(engine) => (
        <ModelConfigurationCard
          key={engine.enum}
          configuration={{
            engine_id: engine.enum,
            engine: engine.engine ? `${engine.engine}${NBSP}${getLocale('horsepower_abbreviation')}` : '',
            fuel_type: getFuelName(engine.type),
            seat: getCountPlaces(engine, trims ?? []),
            min_price: engine.price,
            availability: engine.availability,
            availability_preorder: 0,
          }}
          onCardPress={() => navigation.navigate('OrgModelColorList', { model, engine })}
        />
      )}
    />
  );
}

/** Where there is nothing to compare, only the minivan's seats are worth a word. */
const getCountPlaces = (trim: OrgEngine, trims: OrgEngine[]) =>
  trims.length === 1 && trim.enum !== 'Engine_Vanto' ? undefined : trim.seat;
