/*
 * Drives the log window from outside: each test writes records through the public log functions,
 * opens the window and looks at what is drawn. The log is a file that outlives a single test, so
 * it is emptied before each one.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { files } from '@platform/files';

import { cleanLogFilesDirectory } from './cleanLogFilesDirectory';
import { logError, logRequest, logResponse, logResponseStatus, logSystemEvent } from './log';
import { LogModal } from './LogModal';

const MODELS = 'https://api.example/api/pmobile/vehicle/models';
const TAG = '>>> TEST';

/**
 * The initial metrics give the provider its insets at once, without a native measurement. The last
 * line waits because the panel is drawn only when `logs.sections` is there.
 */
async function openLog() {
  const insets = { top: 0, right: 0, bottom: 0, left: 0 };
  const frame = { x: 0, y: 0, width: 375, height: 667 };
  render(
    <SafeAreaProvider initialMetrics={{ insets, frame }}>
      <LogModal />
    </SafeAreaProvider>,
  );
  fireEvent.click(screen.getByLabelText('Логи'));
  await screen.findByLabelText('Закрыть');
}

beforeEach(async () => void (await cleanLogFilesDirectory()));
afterEach(() => jest.restoreAllMocks());

// Statuses 300 and 301 stand on both sides of the border between good and bad. The last row
// matches the indented JSON of the record, hence the space after the colon.
test.each([
  ['a request by its address', () => logRequest(TAG, MODELS), 'api.example/api/pmobile/vehicle/models'],
  ['a good status by the end of the address', () => logResponseStatus(TAG, MODELS, 300), '/vehicle/models'],
  ['a bad status by more of it', () => logResponseStatus(TAG, MODELS, 301), '/pmobile/vehicle/models'],
  [
    'an answer by its address, whatever it holds',
    () => logResponse(TAG, MODELS, 'INFO'),
    'api.example/api/pmobile/vehicle/models',
  ],
  ['an event by its name', () => logSystemEvent(TAG, 'restart'), 'restart'],
  ['an error by all that is known', () => logError(TAG, 'pay', 'no money'), /"error": "no money"/],
])('shows %s', async (_entry, log, shown) => {
  log();
  await openLog();

  expect(await screen.findByText(shown)).toBeTruthy();
});

test('searches addresses and opens an entry', async () => {
  logRequest(TAG, MODELS, 'all of them');
  logRequest(TAG, 'https://api.example/client/profile');
  await openLog();
  // Capitals find the lower-case address, so the search has to ignore case. The second request is
  // there to be filtered out.
  fireEvent.change(screen.getByPlaceholderText('Search panel...'), { target: { value: 'MODELS' } });
  fireEvent.click(screen.getByLabelText('0'));

  expect(screen.getByText(/all of them/)).toBeTruthy();
  expect(screen.queryByText(/profile/)).toBeNull();
});

test('a log that cannot be read is an empty one', async () => {
  // Every read fails from here on, both for the session and for the 36 hours; the window must
  // still open and close.
  jest.spyOn(files, 'readText').mockRejectedValue(new Error('No such file'));
  await openLog();
  fireEvent.click(screen.getByText('Логи за 36 часов'));
  fireEvent.click(await screen.findByLabelText('Закрыть'));

  // The opening button is drawn only while the window is closed, so finding it proves the closing.
  expect(screen.getByLabelText('Логи')).toBeTruthy();
});
