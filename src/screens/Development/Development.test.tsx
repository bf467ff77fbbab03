import { configureStore } from '@reduxjs/toolkit';
import { render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { DialogHost } from '@/shell/dialogs/DialogHost';
import { rootReducer } from '@/store/rootReducer';

import * as elements from './sections';

test.each(Object.entries(elements))('whatever can be pressed has a name: %s', (_name, Elements) => {
  render(
    <Provider store={configureStore({ reducer: rootReducer })}>
      <SafeAreaProvider>
        <DialogHost>
          <Elements />
        </DialogHost>
      </SafeAreaProvider>
    </Provider>,
  );
  for (const role of ['button', 'checkbox', 'link', 'radio', 'textbox'])
    expect(screen.queryAllByRole(role, { name: '' })).toEqual([]);
});
