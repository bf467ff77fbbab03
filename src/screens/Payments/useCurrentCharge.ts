import { useAnswer } from '@/shared/useAnswer';
import { useOnReturn } from '@/shared/useOnReturn';

import { loadCharges } from './loadCharges';
import type { FineListItem } from './mergeFinesAndRecalculations';

/** A charge as the service has it now: the list it was chosen from may be older than its payment. */
export function useCurrentCharge(given: FineListItem) {
  const { answer: charges, reload } = useAnswer(loadCharges, []);
  useOnReturn(reload);
  return { charge: charges?.find(({ _id }) => _id === given._id) ?? given, reload };
}
