import { createContext } from 'react';

import type { TariffPlan } from '@/api/catalog';

/** What a press on a plan does, for every item below the screen. */
export const TariffItemPressContext = createContext<{ handleTariffItemPress: (plan: TariffPlan) => void }>({
  handleTariffItemPress: () => undefined,
});
