import { act, fireEvent, render, screen } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { browserPhone } from '@platform/browserPhone';
import { device } from '@platform/device';

import { ForcedUpdateWrapper } from './ForcedUpdateWrapper';
import { withAppUpdate } from './withAppUpdate';

const Application = withAppUpdate(({ appUpdateVersionInfo, appUpdateLocalesInfo, onPressUpdate }) => (
  <ForcedUpdateWrapper
    versions={appUpdateVersionInfo}
    locales={appUpdateLocalesInfo}
    onPressUpdate={onPressUpdate}
    onPressUpdateLaterCb={() => undefined}
  >
    the application
  </ForcedUpdateWrapper>
));

async function start(remoteConfig: unknown) {
  jest.replaceProperty(device, 'appVersion', '4.31.1');
  const text = typeof remoteConfig === 'string' ? remoteConfig : JSON.stringify(remoteConfig);
  browserPhone.change({ remoteConfig: { AndroidVersionsMaintenance: text } });
  await act(async () => {
    render(<Application />, { wrapper: SafeAreaProvider });
  });
}

const versions = (...list: [versionName: string, status: unknown][]) => ({
  versions: list.map(([versionName, status]) => ({ versionName, status })),
});

test.each<[string, unknown, string[]]>([
  [
    'the installed version and an optional newer one',
    versions(['4.31.1', '2'], ['4.32.0', '1']),
    ['Update', 'Remind Me Later'],
  ],
  ['a required version with a longer number', versions(['4.100.0', '2']), ['Update']],
  ['an older version with a higher digit', versions(['4.4.0', '2']), []],
  ['a good newer version before a required one', versions(['4.32.0', '0'], ['4.33.0', '2']), []],
  ['a status that is no text', versions(['4.32.0', 2]), []],
  ['nonsense', '<html>', []],
])('asks for an update as it has to with %s', async (_case, remoteConfig, buttons) => {
  await start(remoteConfig);
  expect(
    screen
      .queryAllByRole('button')
      .map(({ textContent }) => textContent)
      .filter(Boolean),
  ).toEqual(buttons);
  expect(Boolean(screen.queryByText('the application'))).toBe(!buttons.length);
});

test.each([
  ['its button', () => fireEvent.click(screen.getByText('Remind Me Later'))],
  ['the back key', () => fireEvent.keyUp(window, { key: 'Escape' })],
])('an optional update can be put off by %s', async (_way, putOff) => {
  await start(versions(['4.32.0', '1']));
  putOff();
  expect(screen.getByText('the application')).toBeTruthy();
});
