import { fireEvent, screen } from '@testing-library/react';

/** Presses a button as soon as it is there. */
export const press = async (name: string | RegExp) =>
  fireEvent.click(await screen.findByRole('button', { name }));
