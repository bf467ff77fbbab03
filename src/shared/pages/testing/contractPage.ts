import { fireEvent, screen, waitFor } from '@testing-library/react';

/** For `answerWith`: the service leads from a contract's address on to its page. */
export const contractAddress: Response = Object.defineProperty(new Response(), 'clone', {
  value: () => Object.defineProperty(new Response(), 'url', { value: 'http://localhost/documents/contract' }),
});

/** The contract can be read, and agreed to. */
export async function showContract() {
  const frame = await screen.findByTitle('page');
  Object.defineProperty(frame, 'contentDocument', { value: { URL: 'about:blank' } });
  fireEvent.load(frame);
  await waitFor(() =>
    expect(screen.getByRole('button', { name: 'AGREE' })).toHaveProperty('disabled', false),
  );
}
