/*
 * Loads the banners and passes the answer on unchecked, because `setAnswer` itself ignores a bad
 * one.
 */
import { getClientBanners } from '@/api/banners';

import { createFetchAction } from '../createFetchAction';
import { clientBannersActions } from './clientBannersSlice';

export const fetchClientBanners = createFetchAction(
  'clientBanners/fetchClientBanners',
  getClientBanners,
  clientBannersActions.setAnswer,
);
