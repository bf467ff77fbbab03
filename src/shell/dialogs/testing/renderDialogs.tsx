import type { UnknownAction } from '@reduxjs/toolkit';
import { render } from '@testing-library/react';

import { RootProviders } from '@/shell/RootProviders';
import { hideScreens } from '@/shell/testing/hideScreens';
import { renderScreen } from '@/shell/testing/renderScreen';
import { login, setIsFirstAuthPinCodeDisable } from '@/store/auth/authSlice';

import { ModalsProvider } from '../ModalsProvider';

/** What opens by itself above the screens of a customer who is signed in and has been offered a PIN. */
export async function renderDialogs(
  actions: UnknownAction[],
  answers: Record<string, unknown> = {},
  root: 'SOS' | 'PinCodeScreen' = 'SOS',
) {
  hideScreens();
  const { sent } = await renderScreen(root, {
    actions: [login({ accessToken: 'token' }), setIsFirstAuthPinCodeDisable(), ...actions],
    answers,
  });
  render(
    <RootProviders>
      <ModalsProvider>{null}</ModalsProvider>
    </RootProviders>,
  );
  return { sent };
}
