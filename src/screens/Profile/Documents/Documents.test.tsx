/*
 * Renders the Documents screen with prepared answers and checks which route a pressed link opens.
 * The first test signs a customer in and opens the contract of one of two rents. The second stays
 * a guest, opens a public document and checks that the active rents were not asked for.
 */
import { screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { NavigationService } from '@/navigation/NavigationService';
import { renderScreen } from '@/shell/testing/renderScreen';
import { login } from '@/store/auth/authSlice';

/**
 * The second rent is one as an additional driver, and it is the one pressed below, so such rents
 * must be listed too.
 */
const drivings = [
  { vehicle_id: 7, license: 'А123ВС799', model: { enum: 'Marisol' } },
  { vehicle_id: 8, license: 'Н333ВХ799', model: { enum: 'Harlow' }, isAdditionalDriver: true },
];

test('each current rent has its contract, which opens with the token of the customer', async () => {
  await renderScreen('Documents', {
    answers: { 'driving/getActiveDrivings': drivings },
    actions: [login({ accessToken: 'token&1' })],
  });
  await userEvent.click(await screen.findByText(/^Subscription agreement Harlow/));
  const { name, params } = NavigationService.getState()!.routes.at(-1)!;
  expect(name).toBe('OpenLink');
  // The & of the token has to arrive as %26; left as it is, it would end the parameter after
  // "token".
  expect(params).toEqual({
    url: expect.stringMatching(/api\/pmobile\/getpdf\?token=token%261&vehicle_id=8$/),
    title: 'Subscription agreement',
  });
});

test('a guest reads the documents of the service', async () => {
  const { sent } = await renderScreen('Documents');
  await userEvent.click(await screen.findByText('Loyalty Program 2.1'));
  expect(NavigationService.getState()!.routes.at(-1)!.params).toMatchObject({ title: 'Loyalty Program 2.1' });
  expect(sent.filter(({ method }) => method === 'driving/getActiveDrivings')).toEqual([]);
});
