function loadSettings(variables: Record<string, string>) {
  const { env } = process;
  process.env = { ...env, ...variables };
  try {
    let settings: Record<string, string> = {};
    jest.isolateModules(() => ({ settings } = require('./settings')));
    return settings;
  } finally {
    process.env = env;
  }
}

test('a build takes the given values, and the address of its page for the backend', () => {
  const given = { EXPO_PUBLIC_CARVESTA_EMAIL: 'help@carvesta.example' };
  expect(loadSettings(given)).toMatchObject({
    CARVESTA_EMAIL: 'help@carvesta.example',
    API_URL: 'http://localhost/',
  });
});

test('a malformed value is named once and replaced by the default', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const settings = loadSettings({ EXPO_PUBLIC_API_URL: 'https://api.velmora.example' });
  expect(settings.API_URL).toBe('http://localhost/');
  expect(warn.mock.calls).toEqual([
    ['EXPO_PUBLIC_API_URL is not a web address that ends with "/": "http://localhost/" is used instead.'],
  ]);
  warn.mockRestore();
});
