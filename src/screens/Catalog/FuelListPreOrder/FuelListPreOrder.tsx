/*
 * Lists the trims that `selectPreorders` lets through and leads from a chosen one to its colours.
 */
import type { CatalogEngine } from '@/api/catalog';
import type { ScreenProps } from '@/base/ScreenProps';

import { getPreorderOffers } from '../getPreorderOffers';
import { OrderedModelTrims } from '../OrderedModelTrims';

/** The trims of the chosen model that can be pre-ordered. */
export const FuelListPreOrder = ({ navigation }: ScreenProps<'FuelListPreOrder'>) => (
  <OrderedModelTrims select={selectPreorders} onChosen={() => navigation.navigate('ColorListPreOrder')} />
);

/**
 * Drops a trim only at an exact 0; one whose number is missing would stay.
 */
const selectPreorders = (trims: CatalogEngine[]) =>
  getPreorderOffers(trims).filter(({ availability_preorder }) => availability_preorder !== 0);
