/*
 * Wraps the promotions request in a thunk that needs no argument.
 */
import { getPromo } from '@/api/promotions';

import { actionTypes } from '../actionTypes';
import { createAppAsyncThunk } from '../createAppAsyncThunk';

export const getPromotions = createAppAsyncThunk(actionTypes.GET_PROMOTIONS, () => getPromo());
