import { answerWith } from '@/api/testing/answerWith';
import { browserPhone } from '@platform/browserPhone';

import { sharePdfBase64 } from './sharePdfBase64';

test('of two documents, the second waits until the first has been handed over', async () => {
  jest.spyOn(HTMLAnchorElement.prototype, 'click').mockReturnValue(); // else the page would go there
  const slowly = () => new Promise((goOn) => setTimeout(goOn, 50, new Response('%PDF')));
  answerWith({ 'act.pdf': slowly, 'policy.pdf': () => new Response('%PDF') });
  const outcomes = await Promise.all(
    ['act', 'policy'].map((name) => sharePdfBase64({ path: `http://localhost/${name}.pdf`, fileName: name })),
  );
  expect(outcomes).toEqual([true, true]);
  expect(browserPhone.opened.map((path) => /\w+(?=_\d+\.pdf)/.exec(path)?.[0])).toEqual(['act', 'policy']);
});
