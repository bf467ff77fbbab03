import { screen } from '@testing-library/react-native';

import { openPage, press, restart, signIn } from './steps';

test('a customer takes the booked car, drives off and opens its doors', async () => {
  await signIn('9007770121');
  await restart();
  await press('Забрать автомобиль');
  await press('Продолжить');
  await screen.findByText('Салон чистый');
  await press('Продолжить');
  await openPage();
  await press('ПРИНИМАЮ');
  await press('Поехали!');
  await press('Открыть двери');
  await new Promise((resolve) => setTimeout(resolve, 2100)); // the car needs two seconds, and is asked at a start
  await restart();
  expect(await screen.findByRole('button', { name: 'Открыть двери', selected: true })).toBeTruthy();
});
