/*
 * Renders the wrapper around one text with a test store and checks the order of a first start: the
 * phone's language is found and stored at once, while the news topic waits for Firebase.
 */
import { act, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';

import { TextVelmora } from '@/shared/texts/TextVelmora';
import { setFirebaseEnabled } from '@/store/appState/appStateSlice';
import { startStore } from '@/store/testing/startStore';
import { browserPhone } from '@platform/browserPhone';

import { LocalisationWrapper } from './LocalisationWrapper';

test("a first start takes the phone's language, also for news", async () => {
  jest.spyOn(navigator, 'languages', 'get').mockReturnValue(['ru-RU']);
  const store = startStore();
  await act(async () => {
    render(
      <Provider store={store}>
        <LocalisationWrapper onLocaleLoaded={() => undefined}>
          <TextVelmora locale="well" />
        </LocalisationWrapper>
      </Provider>,
    );
  });

  expect(screen.getByText('Хорошо')).toBeTruthy();
  expect(store.getState().locale.lang).toBe('ru');
  expect([...browserPhone.topics]).toEqual([]);

  // Nothing but the flag changes here. The effect runs again and subscribes with the language
  // found earlier, so 'ru-RU' ends as 'language_ru'.
  await act(async () => void store.dispatch(setFirebaseEnabled()));
  expect([...browserPhone.topics]).toEqual(['language_ru']);
});
