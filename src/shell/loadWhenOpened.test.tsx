/*
 * Checks that a screen made by `loadWhenOpened` recovers from a failed load and then keeps its
 * code. The two cases differ in how they fail, which complaint is shown and what mends it.
 */
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { loadWhenOpened } from './loadWhenOpened';
import { RootProviders } from './RootProviders';

const Page = ({ city }: { city: string }) => <p>Cars in {city}</p>;

afterEach(() => phone.network.online());

test.each([
  ['comes by itself when the network returns', phone.network.offline, /internet/, phone.network.online],
  [
    'comes when it is asked for again',
    () => undefined,
    /went wrong/,
    async () => userEvent.click(await screen.findByRole('button')),
  ],
])('a screen whose code cannot be fetched says so, and %s', async (_case, fail, complaint, mend) => {
  // Only the first call fails. The retry is the second and last one, which the count at the end
  // relies on.
  const load = jest.fn().mockRejectedValueOnce(new TypeError('Loading failed')).mockResolvedValue(Page);
  const Screen = loadWhenOpened<{ city: string }>(load);
  fail();
  const { rerender } = render(<Screen city="Perm" />, { wrapper: RootProviders });
  expect(await screen.findByText(complaint)).toBeTruthy();

  await mend();
  expect(await screen.findByText('Cars in Perm')).toBeTruthy();

  // The new key makes React mount the screen afresh, yet `load` is not called a third time.
  rerender(<Screen key="opened anew" city="Omsk" />);
  expect(await screen.findByText('Cars in Omsk')).toBeTruthy();
  expect(load).toHaveBeenCalledTimes(2);
});
