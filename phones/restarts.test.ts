import { reloadAppAsync } from 'expo';
import { getCalendars } from 'expo-localization';
import { AppState, Dimensions } from 'react-native';

import { restartInNewTimeZone } from '@/shell/restartInNewTimeZone';
import { restartOnNewTextSize } from '@/shell/restartOnNewTextSize';

jest.mock('expo', () => ({ reloadAppAsync: jest.fn() }));
jest.mock('expo-localization', () => ({ getCalendars: jest.fn() }));

beforeEach(() => jest.clearAllMocks());

const change = (state: 'active' | 'background') =>
  jest.mocked(AppState.addEventListener).mock.calls.forEach(([, listener]) => listener(state));

test('whoever enlarges the texts or all of the display in the settings gets a new start', () => {
  const usual = { width: 1080, height: 2400, scale: 3, fontScale: 1 };
  const show = (window: object) => Dimensions.set({ windowPhysicalPixels: { ...usual, ...window } } as never);
  show(usual);
  restartOnNewTextSize();
  change('background');
  show({ height: 1200 }); // another application takes half of the window
  expect(reloadAppAsync).not.toHaveBeenCalled();
  show({ fontScale: 1.3 });
  expect(reloadAppAsync).toHaveBeenCalledTimes(1);
  show({ scale: 3.5 });
  expect(reloadAppAsync).toHaveBeenCalledTimes(2);
});

test('whoever returns in another time zone gets a new start', () => {
  const land = (timeZone: string) => jest.mocked(getCalendars).mockReturnValue([{ timeZone }] as never);
  land('Europe/Moscow');
  restartInNewTimeZone();
  change('background');
  change('active');
  expect(reloadAppAsync).not.toHaveBeenCalled();
  land('Asia/Yekaterinburg');
  change('active');
  expect(reloadAppAsync).toHaveBeenCalledTimes(1);
});
