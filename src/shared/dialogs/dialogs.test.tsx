/*
 * Checks the dialogs by what a user meets: which buttons exist, which of them take a press and
 * which handler a press reaches. Each test mounts its dialog through `show`. The two tables
 * compare the result of `getButtons`, which packs label, order, disabled and busy state into plain
 * strings.
 */
import { configureStore } from '@reduxjs/toolkit';
import { fireEvent, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import type { ComponentProps, ReactNode } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { rootReducer } from '@/store/rootReducer';
import { LayerHost } from '@packages/ui-kit/layers/LayerHost';

import { AlternativeModal } from './AlternativeModal';
import { ModalVC } from './ModalVC';
import { ModalWindow } from './ModalWindow';

/**
 * With initial metrics the provider renders its children at once; otherwise it waits for a
 * measurement, which a page without real layout may never deliver.
 */
const metrics = {
  frame: { x: 0, y: 0, width: 375, height: 667 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

/**
 * Creates a new store on each call, so that no state, such as a name left in
 * `appState.openedModal`, passes from one test to the next.
 */
const show = (dialog: ReactNode) =>
  render(
    <Provider store={configureStore({ reducer: rootReducer })}>
      <SafeAreaProvider initialMetrics={metrics}>
        <LayerHost>{dialog}</LayerHost>
      </SafeAreaProvider>
    </Provider>,
  );

/** Labels of the buttons. One that takes no press stands in brackets, with dots when its work is under way. */
const getButtons = () =>
  screen.getAllByRole('button').map(({ textContent, ariaDisabled, ariaBusy }) => {
    // The busy state counts only for a disabled button; one that is busy but still enabled would
    // come out as its bare label.
    if (ariaDisabled !== 'true') return textContent;
    return ariaBusy === 'true' ? `(${textContent}...)` : `(${textContent})`;
  });

// Each row holds a name, the props and the expected buttons in page order. `pending` alone blocks
// both buttons, but `primaryButtonPending: false` frees the first one again.
// `primaryButtonDisabled: false` does not keep a button open while its own work runs.
test.each<[string, ComponentProps<typeof AlternativeModal>, string[]]>([
  ['by itself', {}, ['well', 'cancel']],
  ['with work under way', { pending: true }, ['(well...)', '(cancel...)']],
  ['whose second button works', { primaryButtonPending: false, pending: true }, ['well', '(cancel...)']],
  [
    'that is valid while it is being sent',
    { primaryButtonDisabled: false, primaryButtonPending: true },
    ['(well...)', 'cancel'],
  ],
  ['that is not valid yet', { primaryButtonDisabled: true }, ['(well)', 'cancel']],
  ['with one button', { showPrimaryButton: false }, ['cancel']],
])('an AlternativeModal %s', (_case, props, buttons) => {
  // The row's props are spread last, so they can override the two set here.
  show(<AlternativeModal visible showSecondaryButton {...props} />);
  expect(getButtons()).toEqual(buttons);
});

const noop = () => undefined;
const answers = [{ text: 'good', selected: true }, { text: 'bad' }];

// The number counts the check boxes, one for each poll answer. A way out needs its handler as well
// as its label. The last row fixes the precedence: the row of two buttons replaces `ok` and
// suppresses the poll, hence 0 although two answers are passed.
test.each<[string, ComponentProps<typeof ModalWindow>, string[], number]>([
  ['a notice', { buttonText: 'ok' }, ['ok'], 0],
  [
    'a way out',
    { buttonText: 'ok', transparentButtonText: 'no', onTransparentButtonPress: noop },
    ['ok', 'no'],
    0,
  ],
  ['a way out that leads nowhere', { buttonText: 'ok', transparentButtonText: 'no' }, ['ok'], 0],
  ['a poll', { buttonText: 'ok', isPoll: true, data: answers }, ['ok'], 2],
  [
    'two equal buttons',
    {
      buttonText: 'ok',
      buttonBlockRowType: true,
      trueButtonText: 'yes',
      falseButtonText: 'no',
      isPoll: true,
      data: answers,
    },
    ['yes', 'no'],
    0,
  ],
])('a ModalWindow with %s', (_case, props, buttons, answerCount) => {
  show(<ModalWindow modalVisible {...props} />);
  expect(getButtons()).toEqual(buttons);
  // `queryAllByRole` returns an empty list where `getAllByRole` would throw, and most rows expect
  // none.
  expect(screen.queryAllByRole('checkbox')).toHaveLength(answerCount);
});

test('a free answer is confirmed by its own handler', () => {
  // Both handlers are passed, to show that `textInput` moves the press from one to the other.
  const onButtonPress = jest.fn();
  const onAnswerTextConfirmButton = jest.fn();
  const onAnswerChangeText = jest.fn();
  show(
    <ModalWindow
      modalVisible
      textInput
      buttonText="ok"
      {...{ onButtonPress, onAnswerTextConfirmButton, onAnswerChangeText }}
    />,
  );
  fireEvent.change(screen.getByRole('textbox'), { target: { value: 'fine' } });
  // `getByRole` throws on a second match, so this also proves that there is just one button.
  fireEvent.click(screen.getByRole('button'));

  expect(onAnswerChangeText).toHaveBeenCalledWith('fine');
  expect(onAnswerTextConfirmButton).toHaveBeenCalledTimes(1);
  expect(onButtonPress).not.toHaveBeenCalled();
});

test('a press into the field of a dialog keeps the keyboard open', async () => {
  show(<ModalWindow modalVisible textInput />);
  // `userEvent` plays the whole press, including the mouse down that moves the focus;
  // `fireEvent.click` would send the click alone and miss a lost focus.
  await userEvent.click(screen.getByRole('textbox'));
  expect(document.activeElement).toBe(screen.getByRole('textbox'));
});

test('a press beside the buttons closes a ModalVC, a press on a button does not', () => {
  const clickClose = jest.fn();
  const click = jest.fn();
  show(
    <ModalVC
      visible
      title="title"
      message="message"
      successBtn={{ visible: true, text: 'ok', click }}
      clickClose={clickClose}
    />,
  );
  fireEvent.click(screen.getByText('ok'));
  expect([click.mock.calls.length, clickClose.mock.calls.length]).toEqual([1, 0]);

  // The counts add up over both presses: this one adds a close and leaves the button's own count
  // at 1.
  fireEvent.click(screen.getByText('message'));
  expect([click.mock.calls.length, clickClose.mock.calls.length]).toEqual([1, 1]);
});
