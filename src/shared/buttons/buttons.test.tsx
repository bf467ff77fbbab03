/*
 * Checks that four kinds of button call `onPress` once for each press when idle and not at all
 * while busy or disabled, and that a check box hands over its next value. A table adapts the
 * buttons to one common state, so a single test body serves them all.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import type { ReactNode } from 'react';

import { CheckBox } from '@/shared/fields/CheckBox';
import { TextVelmora } from '@/shared/texts/TextVelmora';

import { Button } from './Button';
import { ButtonMain } from './ButtonMain';
import { StepButton } from './StepButton';
import { TransparentButton } from './TransparentButton';

type State = { onPress: () => void; busy?: boolean; disabled?: boolean };

/**
 * Each row turns `busy` into the button's own property: `pending` for the first two, `loading` for
 * the others.
 */
const buttons: [string, (state: State) => ReactNode][] = [
  [
    'Button',
    ({ busy, ...rest }) => (
      <Button {...rest} pending={busy}>
        <TextVelmora locale="pay" />
      </Button>
    ),
  ],
  ['StepButton', ({ busy, ...rest }) => <StepButton {...rest} locale="pay" pending={busy} />],
  ['ButtonMain', ({ busy, ...rest }) => <ButtonMain {...rest} text="pay" loading={busy} />],
  ['TransparentButton', ({ busy, ...rest }) => <TransparentButton {...rest} text="pay" loading={busy} />],
];

test.each(buttons)('%s starts its work once', (_name, Show) => {
  const onPress = jest.fn();
  const { rerender } = render(<Show onPress={onPress} />);
  const press = () => fireEvent.click(screen.getByRole('button'));
  press();
  expect(onPress).toHaveBeenCalledTimes(1);

  // The mock is not cleared between states, so a press that got through would raise the count to
  // 2.
  for (const state of [{ busy: true }, { disabled: true }]) {
    rerender(<Show onPress={onPress} {...state} />);
    press();
    expect(onPress).toHaveBeenCalledTimes(1);
  }

  // Back in the idle state the same mounted button must react again; one that stayed blocked would
  // leave the count at 1.
  rerender(<Show onPress={onPress} />);
  press();
  expect(onPress).toHaveBeenCalledTimes(2);
});

test.each([
  ['a press', fireEvent.click],
  ['the space bar', (box: HTMLElement) => fireEvent.keyDown(box, { key: ' ' })],
])('a check box asks for the opposite by %s', (_case, change) => {
  const onPress = jest.fn();
  render(<CheckBox active onPress={onPress} />);
  change(screen.getByRole('checkbox', { checked: true }));
  // One call with `false` as its sole argument: a press event passed along would fail this too.
  expect(onPress.mock.calls).toEqual([[false]]);
});
