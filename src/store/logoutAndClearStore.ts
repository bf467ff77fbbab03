import { createAction } from '@reduxjs/toolkit';

import { actionTypes } from './actionTypes';

/** Makes the store forget the customer. Only `logout` dispatches it. */
export const logoutAndClearStore = createAction(actionTypes.CLEAR_STORE_ON_SIGN_OUT);
