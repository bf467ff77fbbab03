/*
 * Mounts the customer hook over a real store and the real request package, replacing only `fetch`,
 * to see which answers may overwrite stored data.
 */
import { combineReducers, configureStore } from '@reduxjs/toolkit';
import { act, renderHook } from '@testing-library/react';
import { Provider } from 'react-redux';

import { startRequests } from '@packages/request/testing/startRequests';

import { customerActions, customerProfileReducer } from './customerSlice';
import { useCustomer } from './useCustomer';

afterEach(() => jest.restoreAllMocks());

// The good record has no `isAccountRemoving`, so the stored true becomes undefined. The status 500
// yields no record, so both stored values stay.
test.each([
  ['a record takes the place of the stored one', 200, { email: 'new@mail.ru' }, 'new@mail.ru', undefined],
  ['an error page leaves the stored one', 500, { error: { code: 500 } }, 'old@mail.ru', true],
])('%s', async (_what, status, body, email, isAccountRemoving) => {
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response(JSON.stringify(body), { status }));
  startRequests();

  const store = configureStore({ reducer: combineReducers({ customerProfileReducer }) });
  store.dispatch(customerActions.setEmail('old@mail.ru'));
  store.dispatch(customerActions.setIsAccountRemoving(true));
  const { result } = renderHook(useCustomer, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  // Gives the mount effect, the answer and the dispatches time to finish inside `act`, before the
  // result is read.
  await act(() => new Promise((resolve) => setTimeout(resolve, 20)));

  expect(result.current).toMatchObject({ email });
  expect(result.current.isAccountRemoving).toBe(isAccountRemoving);
});
