/*
 * Checks that shared documents go out one after another, and that the extension follows the file's
 * content and not its address.
 */
import { answerWith } from '@/api/testing/answerWith';
import { browserPhone } from '@platform/browserPhone';

import { sharePdfBase64 } from './sharePdfBase64';

beforeEach(() => {
  jest.spyOn(HTMLAnchorElement.prototype, 'click').mockReturnValue(); // else the page would go there
});

// The first answer takes 50 ms and the second none, so without the queue 'policy' would be opened
// before 'act'.
test('of two documents, the second waits until the first has been handed over', async () => {
  const slowly = () => new Promise((goOn) => setTimeout(goOn, 50, new Response('%PDF')));
  answerWith({ 'act.pdf': slowly, 'policy.pdf': () => new Response('%PDF') });
  const outcomes = await Promise.all(
    ['act', 'policy'].map((name) => sharePdfBase64({ path: `http://localhost/${name}.pdf`, fileName: name })),
  );
  expect(outcomes).toEqual([true, true]);
  // Cuts the name out of the path: 'act_123.pdf' gives 'act'.
  expect(browserPhone.opened.map((path) => /\w+(?=_\d+\.pdf)/.exec(path)?.[0])).toEqual(['act', 'policy']);
});

test('a picture is handed over as a picture, though its address ends in ".pdf"', async () => {
  // In Base64 these bytes begin with '/9j/', which stands for 'jpg' among the known kinds.
  answerWith({ 'photo.pdf': () => new Response(Uint8Array.of(0xff, 0xd8, 0xff, 0xe0)) });
  await sharePdfBase64({ path: 'http://localhost/photo.pdf', fileName: 'photo' });
  expect(browserPhone.opened.at(-1)).toMatch(/photo_\d+\.jpg$/);
});
