import { getClientBanners } from '@/api/banners';
import { isGoodAnswer } from '@/api/isGoodAnswer';

import { createDialogFetch } from '../createDialogFetch';
import { clientBannersActions } from './clientBannersSlice';

export const fetchClientBanners = createDialogFetch(
  'clientBanners/fetchClientBanners',
  getClientBanners,
  (answer) => clientBannersActions.setAll(isGoodAnswer(answer) ? answer : []),
);
