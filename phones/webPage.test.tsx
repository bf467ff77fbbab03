import { act, render, screen } from '@testing-library/react-native';
import { Linking, NativeModules, Platform } from 'react-native';

import { WebPage } from '@platform/WebPage';

const BACK_TO_SHOP = 'https://pay.example/done?id=7';
const goOn = jest.fn();
const onAddress = jest.fn();
const onError = jest.fn();

/** The system's web view reports something. */
async function send(event: string, nativeEvent: object) {
  const [view] = screen.container.queryAll(({ type }) => type === 'RNCWebView');
  await act(async () => view.props[event]({ nativeEvent }));
}

beforeEach(async () => {
  jest.clearAllMocks();
  jest.spyOn(Linking, 'openURL').mockResolvedValue();
  NativeModules.RNCWebViewModule.shouldStartLoadWithLockIdentifier = goOn;
  await render(<WebPage address="https://pay.example/form" onAddress={onAddress} onError={onError} />);
});

test.each([
  ['the page itself', BACK_TO_SHOP, true, [BACK_TO_SHOP], []],
  ['the bank’s application', 'bank100://pay/7', false, [], ['bank100://pay/7']],
  [
    'the bank’s application, as pages for Android call it',
    'intent://pay/8#Intent;package=com.bank;scheme=bank100;end',
    false,
    [],
    ['bank100://pay/8'],
  ],
  ['nobody: a file', 'file:///data/tokens', false, [], []],
  ['nobody: a file in disguise', 'intent:///data/tokens#Intent;scheme=file;end', false, [], []],
])('an address is for %s', async (_case, url, isAllowed, reported, opened) => {
  await send('onShouldStartLoadWithRequest', { url, lockIdentifier: 1 });
  expect(goOn).toHaveBeenCalledWith(isAllowed, 1);
  expect(onAddress.mock.calls.flat()).toEqual(reported); // its page may redirect on, or never come
  expect(jest.mocked(Linking.openURL).mock.calls.flat()).toEqual(opened);
});

test('a page that the phone has ended is an error', async () => {
  await send(Platform.OS === 'ios' ? 'onContentProcessDidTerminate' : 'onRenderProcessGone', {});
  expect(onError).toHaveBeenCalled();
});
