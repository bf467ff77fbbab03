import { getClientBanners } from '@/api/banners';
import { isGoodAnswer } from '@/api/isGoodAnswer';

import { createFetchAction } from '../createFetchAction';
import { clientBannersActions } from './clientBannersSlice';

export const fetchClientBanners = createFetchAction(
  'clientBanners/fetchClientBanners',
  getClientBanners,
  (answer) => clientBannersActions.setAll(isGoodAnswer(answer) ? answer : []),
);
