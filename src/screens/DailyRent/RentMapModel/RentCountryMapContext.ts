import { createContext } from 'react';

import type { CountryModel } from '@/api/dealerships';
import type { LocaleKey } from '@packages/localisation';

/** A notice over the map. */
export type CountryMapNotice = {
  localeText: LocaleKey;
  /** There is nothing to do here: closing it leaves the map. */
  needBack?: boolean;
  /** With a sign that warns. */
  isWarning?: boolean;
};

/** What the cards of the models need of the map above them. */
export const RentCountryMapContext = createContext<{
  models: CountryModel[];
  onChangeModel: (index: number) => void;
  onShowModal: (notice: CountryMapNotice) => void;
  /** The customer wants the chosen car. */
  onShowModalAgree: () => void;
}>({ models: [], onChangeModel() {}, onShowModal() {}, onShowModalAgree() {} });
