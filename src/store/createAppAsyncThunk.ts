import { createAsyncThunk } from '@reduxjs/toolkit';

import type { AppDispatch, RootState } from './RootState';

/** Makes an asynchronous action. Its dispatch ends with the last stage's action and never fails. */
export const createAppAsyncThunk = createAsyncThunk.withTypes<{ state: RootState; dispatch: AppDispatch }>();
