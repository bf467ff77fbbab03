/*
 * Loads the settings anew with chosen environment variables, then checks the resulting values and
 * the list of faults.
 */
import type * as Settings from './settings';

function loadSettings(variables: Record<string, string>) {
  const { env } = process;
  process.env = { ...env, ...variables };
  try {
    let loaded = {} as typeof Settings;
    // The module reads its variables once, as it loads, so each call needs a fresh copy with its
    // own `settingFaults`.
    jest.isolateModules(() => (loaded = require('./settings')));
    return loaded;
  } finally {
    // Also after a failed load, so that no test passes its variables on to the next.
    process.env = env;
  }
}

test('a build takes the given values, and the address of its page for the backend', () => {
  const given = { EXPO_PUBLIC_CARVESTA_EMAIL: 'help@carvesta.example' };
  expect(loadSettings(given).settings).toMatchObject({
    CARVESTA_EMAIL: 'help@carvesta.example',
    API_URL: 'http://localhost/',
  });
});

test('a malformed value is named, for the build to stop', () => {
  // Only the closing slash is missing here.
  expect(loadSettings({ EXPO_PUBLIC_API_URL: 'https://api.velmora.example' }).settingFaults).toEqual([
    'EXPO_PUBLIC_API_URL is not a web address that ends with "/".',
  ]);
});
