/*
 * Drives the address search from the text field to the `onLocation` callback, with geocoding
 * replaced by spies. Two searches overlap and the older one is answered last, so a late answer
 * must neither move the map nor change the address that is handed back.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';

import { NavigationService } from '@/navigation/NavigationService';
import { hideScreens } from '@/shell/testing/hideScreens';
import { renderScreen } from '@/shell/testing/renderScreen';
import { browserPhone } from '@platform/browserPhone';
import { geocoding } from '@platform/geocoding';
import type { GeocodingAnswer } from '@platform/geocoding';

const place = (formatted_address: string, lat: number): GeocodingAnswer => ({
  results: [{ formatted_address, geometry: { location: { lat, lng: 37.6 } } }],
});

test('the newest search decides, and its address is handed back as it is shown', async () => {
  // With no position from the phone, it is the searches that move the map here.
  jest.replaceProperty(browserPhone.traits, 'position', null);
  // Becomes the resolve function of the first search, so that the test picks the moment of its
  // answer.
  let answerFirst = (_answer: GeocodingAnswer) => {};
  jest
    .spyOn(geocoding, 'forward')
    .mockImplementationOnce(() => new Promise((resolve) => (answerFirst = resolve)))
    .mockResolvedValueOnce(place('', 55.8));
  // Builds the address from the latitude asked for: 55.8 gives "Lesnaya, 55.8, Moscow, Russia",
  // which is shown as "Lesnaya, 55.8".
  const reverse = jest
    .spyOn(geocoding, 'reverse')
    .mockImplementation(async (latitude) =>
      place(`Lesnaya, ${latitude.toFixed(1)}, Moscow, Russia`, latitude),
    );
  const onLocation = jest.fn();
  hideScreens(['Delivery']);
  await renderScreen('RentFreedomOptions');
  NavigationService.navigate('Delivery', { onLocation });

  const field = await screen.findByRole('textbox');
  for (const text of ['first', 'second']) {
    fireEvent.change(field, { target: { value: text } });
    fireEvent.keyDown(field, { key: 'Enter' });
  }
  await screen.findByText('Lesnaya, 55.8');
  // The first search carries count 1 while the counter already stands at 2, so this answer is
  // dropped.
  answerFirst(place('', 55.9));
  fireEvent.click(screen.getByRole('button', { name: 'Select' }));

  await waitFor(() =>
    expect(onLocation).toHaveBeenCalledWith({
      address: 'Lesnaya, 55.8',
      latitude: expect.closeTo(55.8),
      longitude: 37.6,
    }),
  );
  // One lookup, for 55.8. A map moved on to 55.9 would have asked again.
  expect(reverse).toHaveBeenCalledTimes(1);
});
