/*
 * Loads the colours for the model and trim held in the store and hands them to `ColorPage`. A
 * colour that is pressed goes into the store, and the customer moves on to `PeriodListPreOrder` if
 * it can be pre-ordered. `toOrgEngine` recasts the trim both for the call and for the page; there
 * `engine` holds the power, which the page prints as horsepower.
 */
import { useStore } from 'react-redux';

import type { CatalogEngine, CatalogModel } from '@/api/catalog';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import { getFreedomModelColors } from '@/api/orgCatalog';
import type { OrgColor } from '@/api/orgCatalog';
import type { ScreenProps } from '@/base/ScreenProps';
import { useAnswer } from '@/shared/useAnswer';
import { useKept } from '@/shared/useKept';
import { setOrderColor } from '@/store/order/orderSlice';
import type { RootState } from '@/store/RootState';
import { useAppSelector } from '@/store/useAppSelector';

import { ColorPage } from '../ColorPage';
import { getPreorderOffers } from '../getPreorderOffers';
import { useFreshChoice } from '../useFreshChoice';

/**
 * Made once outside the component, so `useFreshChoice` gets the same array at each render.
 */
const noColor = [setOrderColor(null)];

/** The colours of the chosen trim that can be pre-ordered. */
export function ColorListPreOrder({ navigation }: ScreenProps<'ColorListPreOrder'>) {
  const store = useStore<RootState>();
  const model = useKept(useAppSelector(({ order }) => order.model));
  const engine = useKept(useAppSelector(({ order }) => order.engine));
  // The call reads the store when it runs; the kept `model` and `engine` above serve the page
  // alone.
  const { answer: colors, ...loading } = useAnswer(() => getColors(store.getState()), [store]);
  useFreshChoice(noColor);

  function choose(color: OrgColor) {
    store.dispatch(setOrderColor(color));
    // Only an exact 0 refuses. The `false` makes `ColorPage` offer a notification instead.
    if (color.availability_preorder === 0) return false;
    navigation.navigate('PeriodListPreOrder');
    return true;
  }

  return (
    <ColorPage
      model={(model as CatalogModel | null) ?? undefined}
      engine={engine ? toOrgEngine(engine) : undefined}
      colors={colors}
      loading={loading}
      nameField="color"
      isFrom
      onChosen={choose}
    />
  );
}

/**
 * Without a model or a trim no call is made, and the empty list shows as no cars. A failed answer
 * is returned as it came, not turned into an empty list.
 */
async function getColors({ order: { model, engine } }: RootState) {
  if (!model || !engine) return [];
  const colors = await getFreedomModelColors(model, toOrgEngine(engine));
  return isGoodAnswer(colors) ? getPreorderOffers(colors) : colors;
}

/** The trim comes from one group of calls, and its colours from the other, which names things differently. */
const toOrgEngine = ({ engine_id = '', fuel_type, power, ...engine }: Partial<CatalogEngine>) => ({
  enum: engine.enum ?? engine_id,
  type: engine.type ?? fuel_type,
  engine: power,
});
