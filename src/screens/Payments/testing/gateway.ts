/*
 * Plays the payment page in tests: goTo waits for the frame titled "page", gives it a made-up
 * contentDocument and fires its load event.
 */
import { fireEvent, screen } from '@testing-library/react';

export const order = {
  formUrl: 'https://pay.example/form',
  orderId: 7,
  url_succes: 'https://pay.example/done',
  url_error: 'https://pay.example/failed',
  timeout: null,
};

/** The gateway's page goes to an address, where the server answers with this status. */
export async function goTo(URL: string, responseStatus = 200) {
  const frame = await screen.findByTitle('page');
  const { body } = document.implementation.createHTMLDocument();
  const createElement = document.createElement.bind(document);
  const defaultView = { performance: { getEntriesByType: () => [{ responseStatus }] } };
  Object.defineProperty(frame, 'contentDocument', {
    configurable: true,
    value: { URL, body, createElement, defaultView },
  });
  // Fired last, so that load handlers already find the new document. The property is configurable,
  // so goTo can run again on the same frame.
  fireEvent.load(frame);
}
