/*
 * Renders each export of `sections` with a store, a safe area and a layer host, and fails when an
 * element with an interactive role has no accessible name. The cases come from the exports
 * themselves, so a new section is tested as soon as it is exported there.
 */
import { configureStore } from '@reduxjs/toolkit';
import { render, screen } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { rootReducer } from '@/store/rootReducer';
import { LayerHost } from '@packages/ui-kit/layers/LayerHost';

import * as elements from './sections';

test.each(Object.entries(elements))('whatever can be pressed has a name: %s', (_name, Elements) => {
  render(
    <Provider store={configureStore({ reducer: rootReducer })}>
      <SafeAreaProvider>
        <LayerHost>
          <Elements />
        </LayerHost>
      </SafeAreaProvider>
    </Provider>,
  );
  for (const role of ['button', 'checkbox', 'link', 'radio', 'switch', 'textbox'])
    expect(screen.queryAllByRole(role, { name: '' })).toEqual([]);
});
