/*
 * Renders layers inside `LayerHost` and checks them from the customer's side: what can be reached,
 * where the back key goes, and how typing, contexts, failures and presses behave. Queries by role
 * leave out whatever is under `aria-hidden`, so the buttons they find are the ones within reach.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { createContext, use, useState } from 'react';
import { Pressable, Text, TextInput } from 'react-native';

import { HandleScreenError } from '@/shared/pages/HandleScreenError';

import { Layer } from './Layer';
import { LayerHost } from './LayerHost';

afterEach(() => jest.restoreAllMocks());

test('of several layers the newest is within reach, and takes the back key', () => {
  // One press opens both layers, the dialog after the sheet, so the dialog is the uppermost. Its
  // button closes the sheet and not itself, which lets the test take away the lower layer first.
  function Layers() {
    const [open, setOpen] = useState<string[]>([]);
    const close = (name: string) => setOpen((all) => all.filter((other) => other !== name));
    return (
      <>
        <Pressable role="button" aria-label="page" onPress={() => setOpen(['sheet', 'dialog'])} />
        {open.map((name) => (
          <Layer key={name} fadeTime={0} onBack={() => close(name)}>
            <Pressable role="button" aria-label={name} onPress={() => close('sheet')} />
          </Layer>
        ))}
      </>
    );
  }
  render(<Layers />, { wrapper: LayerHost });
  const getReachable = () => screen.getAllByRole('button').map((button) => button.ariaLabel);
  // In the browser the Escape key stands in for the phone's back key.
  const pressBack = () => fireEvent.keyUp(window, { key: 'Escape' });
  const openBoth = () => fireEvent.click(screen.getByRole('button', { name: 'page' }));

  openBoth();
  expect(getReachable()).toEqual(['dialog']);
  pressBack();
  expect(getReachable()).toEqual(['sheet']);
  pressBack();
  expect(getReachable()).toEqual(['page']);

  openBoth();
  // With both layers open only the dialog's button can be found. `getByRole` would throw if the
  // page's or the sheet's were within reach too.
  fireEvent.click(screen.getByRole('button')); // the sheet goes from under the dialog
  expect(getReachable()).toEqual(['dialog']);
  pressBack();
  expect(getReachable()).toEqual(['page']);
});

test('a field keeps every letter, and the cursor its place', async () => {
  function Form() {
    const [text, setText] = useState('Velmora');
    return (
      <Layer>
        <TextInput value={text} onChangeText={setText} />
      </Layer>
    );
  }
  render(<Form />, { wrapper: LayerHost });
  const field = screen.getByRole<HTMLInputElement>('textbox');
  // Typing starts behind "Vel", so the three letters give "Velabcmora" and the cursor ends at 3 +
  // 3 = 6. If the layer passed the new value on too late, the cursor would jump to the end.
  await userEvent.type(field, 'abc', { initialSelectionStart: 3, initialSelectionEnd: 3 });
  expect([field.value, field.selectionStart]).toEqual(['Velabcmora', 6]);
});

test('what it holds is a part of its screen: contexts reach it, and its failure costs that screen alone', () => {
  jest.spyOn(console, 'error').mockImplementation(); // the toolkit repeats every failure there
  const Screen = createContext('');
  // `Content` puts its own setter here when it renders, so that the test can make it fail later,
  // from outside.
  let fail = () => {};
  function Content() {
    const [hasFailed, setHasFailed] = useState(false);
    const name = use(Screen);
    fail = () => setHasFailed(true);
    // Thrown while rendering, because an error boundary does not catch what is thrown in an event
    // handler.
    if (hasFailed) throw new Error('An odd record');
    return <Text>{name}</Text>;
  }
  render(
    <LayerHost>
      <Pressable role="button" aria-label="other screen" />
      <HandleScreenError>
        <Screen value="own screen">
          <Layer fadeTime={0}>
            <Content />
          </Layer>
        </Screen>
      </HandleScreenError>
    </LayerHost>,
  );
  expect(screen.getByRole('dialog').textContent).toBe('own screen');

  act(fail);
  expect(screen.queryByRole('dialog')).toBeNull();
  expect(screen.getByText('An odd record')).toBeTruthy();
  expect(screen.getByRole('button', { name: 'other screen' })).toBeTruthy();
});

test('a press in it is none on the row that it is written in', () => {
  const onPress = jest.fn();
  render(
    <Pressable onPress={onPress}>
      <Layer>
        <Text>Question</Text>
      </Layer>
    </Pressable>,
    { wrapper: LayerHost },
  );
  // React passes events through a portal to the parents in the component tree, so without the
  // layer's own handlers this click would count as a press on the row.
  fireEvent.click(screen.getByText('Question'));
  expect(onPress).not.toHaveBeenCalled();
});
