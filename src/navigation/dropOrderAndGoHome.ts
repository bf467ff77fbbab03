import { clearAllOrderFields } from '@/store/order/orderSlice';
import type { AppDispatch } from '@/store/RootState';

import { navigationResetToHome } from './navigationResetToHome';

/** Leaves whatever the customer was about to order. */
export const dropOrderAndGoHome = () => (dispatch: AppDispatch) => {
  dispatch(clearAllOrderFields());
  navigationResetToHome();
};
