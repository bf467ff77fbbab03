/*
 * Renders one piece of mixed HTML through `HtmlText`, then checks the elements, the text blocks,
 * the links and a press in turn.
 */
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { browserPhone } from '@platform/browserPhone';

import { HtmlText } from './HtmlText';

test('HTML of the service becomes texts and safe links, and nothing else', async () => {
  const { container } = render(
    <HtmlText
      html={`<style>p { color: red }</style>
        <h2>Tyres &amp; wheels</h2><p>Book a <b>change</b><script>alert(1)</script><img src=x onerror="alert(2)"></p>
        <ul><li>winter</li><li>summer</li></ul><a href="javascript:alert(3)">trap</a> <a href="http://a.example">open</a>
        <a href="tel:88000000000">call</a>`}
    />,
  );
  // Links too must come out as texts with a role, never as `a` elements of the source.
  expect(container.querySelector('script, style, img, a')).toBeNull();
  // Each block counts once: the bold word stays within "Book a change", and the loose anchors
  // after the list share one text.
  expect([...container.querySelectorAll('[dir]')].map(({ textContent }) => textContent?.trim())).toEqual([
    'Tyres & wheels',
    'Book a change',
    '• winter',
    '• summer',
    'trap open call',
  ]);
  // Of the three anchors only `tel:` passes the scheme test; the other two keep their words but
  // lose the link.
  expect(screen.getAllByRole('link').map(({ textContent }) => textContent)).toEqual(['call']);

  await userEvent.click(screen.getByRole('link'));
  expect(browserPhone.opened.at(-1)).toBe('tel:88000000000');
});
