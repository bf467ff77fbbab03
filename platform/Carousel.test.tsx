import { act, render, screen, waitFor } from '@testing-library/react';
import { createRef } from 'react';
import { Text } from 'react-native';

import { Carousel } from './Carousel';
import type { CarouselRef } from './Carousel';

test('screen readers find the slide in front, also after it has changed', async () => {
  const carousel = createRef<CarouselRef>();
  render(
    <Carousel
      ref={carousel}
      width={300}
      height={100}
      data={['One', 'Two', 'Three']}
      renderItem={({ item }) => <Text role="button">{item}</Text>}
    />,
  );
  expect(screen.getByRole('button').textContent).toBe('One');

  act(() => carousel.current?.scrollTo(2));
  await waitFor(() => expect(screen.getByRole('button').textContent).toBe('Three'));
  act(() => carousel.current?.scrollTo(1));
  await waitFor(() => expect(screen.getByRole('button').textContent).toBe('Two'));
});
