import type { UnknownAction } from '@reduxjs/toolkit';
import { render, waitFor } from '@testing-library/react';

import { answerWith } from '@/api/testing/answerWith';
import type { InnerRouteName, RouteName, RouteParams } from '@/base/ScreenProps';
import { NavigationService } from '@/navigation/NavigationService';
import { setNavigationState } from '@/store/appState/appStateSlice';
import { setUserLanguage } from '@/store/locale/localeSlice';
import { logoutAndClearStore } from '@/store/logoutAndClearStore';
import { persistStore, store } from '@/store/store';
import { LayerHost } from '@packages/ui-kit/layers/LayerHost';

import { AppContainer } from '../AppContainer';
import { connect } from '../connect';
import { RootProviders } from '../RootProviders';

type RenderScreenOptions<Name extends RouteName> = {
  params?: RouteParams[Name];
  /** What the backend answers, by method or path: see `answerWith`. It refuses every other call. */
  answers?: Record<string, unknown>;
  /** What has happened before: `login({ accessToken: 'token' })` for a customer who is signed in. */
  actions?: UnknownAction[];
  language?: 'en' | 'ru';
};

/**
 * Opens a route as the only one in the stack, with the application's own store and navigator. Gives the calls
 * that were sent to the backend, a list that goes on growing.
 */
export async function renderScreen<Name extends Exclude<RouteName, InnerRouteName>>(
  name: Name,
  { params, answers = {}, actions = [], language = 'en' }: RenderScreenOptions<Name> = {},
) {
  const sent = answerWith(answers);
  connect();
  await waitFor(() => expect(persistStore.isRestored()).toBe(true));
  store.dispatch(logoutAndClearStore());
  for (const action of [setUserLanguage(language), ...actions]) store.dispatch(action);

  render(
    <RootProviders>
      <LayerHost>
        <AppContainer
          onReady={() => NavigationService.resetRoot<never>(name, params)}
          onRouteChange={(prevRoute, currentRoute) =>
            store.dispatch(setNavigationState({ prevRoute: prevRoute ?? undefined, currentRoute }))
          }
        />
      </LayerHost>
    </RootProviders>,
  );
  await waitFor(() => expect(NavigationService.getState()?.routes[0].name).toBe(name));
  return { sent };
}
