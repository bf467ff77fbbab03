import { useState } from 'react';

import type { RentOption } from '@/api/orders';

export type OptionChoice = ReturnType<typeof useOptionChoice>;

/** The chosen extras: a unit each, in the order in which they were added. At first those that were chosen `before`. */
export function useOptionChoice(options: RentOption[], before?: RentOption[] | null) {
  const [ids, setIds] = useState(() => (before ?? []).map(({ _id }) => _id));

  // The offer may have been loaded anew since: prices are those of now, and what is gone is not ordered.
  const units = ids.flatMap((id) => options.find(({ _id }) => _id === id) ?? []);
  return {
    units,
    cost: units.reduce((sum, { cost }) => sum + cost, 0),
    getCount: (option: RentOption) => units.filter((unit) => unit === option).length,
    add: ({ _id }: RentOption) => setIds((before) => [...before, _id]),
    remove: ({ _id }: RentOption) =>
      setIds((before) => before.filter((_, place) => place !== before.indexOf(_id))),
  };
}
