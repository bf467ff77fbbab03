import { createContext } from 'react';

import type { TariffId } from '@/base/tariffs';

export type ProductItems = {
  /** Begins a booking on this tariff. */
  onPressProductItem: (id: TariffId) => Promise<void>;
  /** The tariff whose press is at work. */
  pendingItem?: TariffId;
  /** The cards are to load their counts and prices again. */
  reloadNeeded: boolean;
  setReloadNeeded: (isNeeded: boolean) => void;
};

/** What tariff cards need of the place they stand in. Without one, they do nothing. */
export const ProductItemContext = createContext<ProductItems>({
  onPressProductItem: async () => undefined,
  reloadNeeded: false,
  setReloadNeeded: () => undefined,
});
