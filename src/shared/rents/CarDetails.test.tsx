/*
 * Drives the card's turn with fake timers, so that presses can fall within one fade.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';

import { CarDetails } from './CarDetails';

test('the card turns once for each press, so a hasty pair leaves it as it was', () => {
  jest.useFakeTimers();
  render(<CarDetails typeOrder="Vizezad" dealer={{ rus_name: 'Velmora' }} />);
  const turn = () => fireEvent.click(screen.getAllByRole('button')[0]);
  const wait = () => act(() => jest.advanceTimersByTime(1000));

  // The second press cancels the first one's timer, so the wait of 1000 ms finds nothing to swap.
  turn();
  turn();
  wait();
  expect(screen.queryByText('Velmora')).toBeNull();
  turn();
  wait();
  expect(screen.getByText('Velmora')).toBeTruthy();
  jest.useRealTimers();
});
