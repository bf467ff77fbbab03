import type { Region } from '@/base/regions';

import { fetchApiUnauthorized } from './fetchApiUnauthorized';
import { withNumbers } from './normalise';

/** The countries and cities of the service, for guests too. */
export const getRegions = () =>
  fetchApiUnauthorized<{ ref?: Region[] }>({ method: 'locale/getRegions' }).then(withNumbers('timeZone'));
