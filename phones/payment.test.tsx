import { screen } from '@testing-library/react-native';

import { openPage, press, restart, signIn } from './steps';

test('a payment is known by the address to which the gateway returns, though that leads on', async () => {
  await signIn('9007770223');
  await restart();
  await press('Оплатить');
  const { uri, tell } = await openPage();
  const { url } = await fetch(uri, { method: 'POST' });
  await tell('shouldStartLoadWithRequest', url);
  await tell('loadingStart', 'https://shop.example/thanks');
  expect(await screen.findByText('Оплата произведена')).toBeTruthy();
});
