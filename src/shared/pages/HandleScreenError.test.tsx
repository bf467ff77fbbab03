/*
 * Throws from inside a drawing and looks at what stands there afterwards. `show` puts `Failing`
 * under the real `HandleScreenError`, so the panel and the `MessageError` in it are tested
 * together.
 */
import { render, screen } from '@testing-library/react';

import { settings } from '@platform/settings';

import { HandleScreenError } from './HandleScreenError';

function Failing({ failure }: { failure: unknown }): null {
  throw failure;
}

const show = (failure: unknown) =>
  render(
    <HandleScreenError>
      <Failing failure={failure} />
    </HandleScreenError>,
  );

// The toolkit repeats every failure on the console.
beforeEach(() => jest.spyOn(console, 'error').mockImplementation());
afterEach(() => jest.restoreAllMocks());

test.each([
  ['an error', new Error('No such car'), 'No such car'],
  ['something without a message', undefined, 'Unknown error'],
])('a screen that fails with %s gives way to an explanation', (_with, failure, message) => {
  show(failure);

  expect(screen.getByText('reload_application')).toBeTruthy();
  expect(screen.getByText(message)).toBeTruthy();
});

test('customers see no message of the code', () => {
  // With both addresses equal, `MessageError` draws nothing while the rest of the panel stays.
  // `restoreAllMocks` puts the replaced property back after the test.
  jest.replaceProperty(settings, 'API_URL', settings.BASE_URL);
  show(new Error('No such car'));

  expect(screen.getByText('reload_application')).toBeTruthy();
  expect(screen.queryByText('No such car')).toBeNull();
});
