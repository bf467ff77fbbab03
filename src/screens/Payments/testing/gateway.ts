import { fireEvent, screen } from '@testing-library/react';

export const order = {
  formUrl: 'https://pay.example/form',
  orderId: 7,
  url_succes: 'https://pay.example/done',
  url_error: 'https://pay.example/failed',
  timeout: null,
};

/** The gateway's page goes to an address. */
export async function goTo(URL: string) {
  const frame = await screen.findByTitle('page');
  const { body } = document.implementation.createHTMLDocument();
  const createElement = document.createElement.bind(document);
  Object.defineProperty(frame, 'contentDocument', {
    configurable: true,
    value: { URL, body, createElement },
  });
  fireEvent.load(frame);
}
