/*
 * Renders several `ExtendedModal`s against a store with the app's root reducer and checks that one
 * dialog at most is open and that the slot in the store agrees with it. The tests steer the tree
 * through the variables `wishes` and `step`, which mean nothing to React until `draw` renders
 * again. Three tests play fixed stories; the last plays seeded random events and compares the
 * outcome with what was wished for.
 */
import { configureStore } from '@reduxjs/toolkit';
import type { Store, UnknownAction } from '@reduxjs/toolkit';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Pressable, Text } from 'react-native';
import { Provider } from 'react-redux';

import { MODALS } from '@/base/MODALS';
import { setModalOpened } from '@/store/appState/appStateSlice';
import { logoutAndClearStore } from '@/store/logoutAndClearStore';
import { rootReducer } from '@/store/rootReducer';
import type { RootState } from '@/store/RootState';
import { useAppSelector } from '@/store/useAppSelector';
import { LayerHost } from '@packages/ui-kit/layers/LayerHost';
import { onBackKey } from '@platform/onBackKey';

import { ExtendedModal } from './ExtendedModal';

/** What the caller of a dialog wants of it. */
type Wish = 'open' | 'hidden' | 'gone';

/** The dialogs of screens; the first two have no name. */
const names = ['', '', 'UNKNOWN_OWN', MODALS.FREEDOM_FINISH_EXPIRED, MODALS.COUNTRY_FINISH_EXPIRED];

/**
 * Shared by the helpers below and set afresh before each test, so no wish or slot leaks from one
 * test into the next.
 */
let store: Store<RootState, UnknownAction>;
let wishes: Wish[];
let step: string;
let draw: () => void;

/**
 * `with` copies the array, so the other wishes stay as they are. 'hidden' keeps the dialog mounted
 * with `visible` false, while 'gone' unmounts it: a dialog has to let go of the slot in both
 * cases.
 */
function wish(index: number, next: Wish) {
  wishes = wishes.with(index, next);
  draw();
}

function goOn(nextStep: string) {
  step = nextStep;
  draw();
}

const Screens = ({ all }: { all: Wish[] }) =>
  all.map(
    (own, index) =>
      own !== 'gone' && (
        <ExtendedModal key={index} modalName={names[index]} visible={own === 'open'} animationType="fade">
          <Text>{`screen ${index}`}</Text>
        </ExtendedModal>
      ),
  );

/** Belongs to no screen. Its name is written into the slot first; then come its steps, each a dialog of its own. */
function Flow({ current }: { current: string }) {
  // The slot itself decides whether the flow is open. A new `current` changes the key below, so
  // React mounts a fresh dialog under the same name.
  const isOpen = useAppSelector((state) => state.appState.openedModal === MODALS.PIN_CODE);
  return (
    isOpen && (
      <ExtendedModal key={current} modalName={MODALS.PIN_CODE} visible>
        <Text>{`${current} step`}</Text>
      </ExtendedModal>
    )
  );
}

const getOpenDialogs = () => screen.queryAllByRole('dialog').map((dialog) => dialog.textContent);
const getSlot = () => store.getState().appState.openedModal;
/**
 * Starts nothing while another dialog holds the slot: overwriting its name would break the rule
 * under test.
 */
const startFlow = () => getSlot() ?? store.dispatch(setModalOpened(MODALS.PIN_CODE));
/**
 * Clears the slot just when the flow holds it, so ending a flow that is not running leaves a
 * screen's dialog alone.
 */
const endFlow = () => getSlot() === MODALS.PIN_CODE && store.dispatch(setModalOpened(null));

beforeEach(() => {
  store = configureStore({ reducer: rootReducer });
  wishes = names.map(() => 'gone');
  step = 'first';
  // A function, not a fixed element: each `draw` has to read the current `wishes` and `step`.
  const application = () => (
    <Provider store={store}>
      <LayerHost>
        <Pressable role="button" />
        <Screens all={wishes} />
        <Flow current={step} />
      </LayerHost>
    </Provider>
  );
  const { rerender } = render(application());
  draw = () => rerender(application());
});

test('a dialog waits for the open one, which keeps the back key to itself', () => {
  const goBack = jest.fn(() => true);
  const stopListening = onBackKey(goBack);
  const pressBack = () => fireEvent.keyUp(window, { key: 'Escape' });

  wish(0, 'open');
  wish(1, 'open');
  // These dialogs have no `onRequestClose`, so the key closes nothing, yet it must not reach the
  // listener beneath.
  pressBack();
  expect(getOpenDialogs()).toEqual(['screen 0']);
  expect(goBack).not.toHaveBeenCalled();

  wish(0, 'hidden');
  expect(getOpenDialogs()).toEqual(['screen 1']);

  wish(1, 'gone');
  pressBack();
  expect(getOpenDialogs()).toEqual([]);
  expect(goBack).toHaveBeenCalled();
  stopListening();
});

test('what lies under a dialog is out of reach until it closes', () => {
  const getReachable = () => screen.queryAllByRole('button').length;
  wish(0, 'open');
  expect(getReachable()).toBe(0);

  // Dialog 1 is already waiting when dialog 0 goes, so the slot passes straight on and the button
  // stays unreachable.
  wish(1, 'open');
  wish(0, 'gone');
  expect(getReachable()).toBe(0);

  wish(1, 'hidden');
  expect(getReachable()).toBe(1);
});

test('a flow of several dialogs lets nobody in between', () => {
  const slots: (string | null)[] = [];
  act(startFlow);
  wish(0, 'open');
  // Subscribed after the flow has taken the slot, so `slots` records what the change of step
  // causes. An empty list means that nothing was dispatched in between.
  store.subscribe(() => slots.push(getSlot()));
  const firstDialog = screen.getByRole('dialog');

  goOn('second');
  expect(getOpenDialogs()).toEqual(['second step']);
  expect(screen.getByRole('dialog')).not.toBe(firstDialog); // nothing of it is left, such as a half-typed answer
  expect(slots).toEqual([]);

  act(endFlow);
  expect(getOpenDialogs()).toEqual(['screen 0']);
});

// A seed that fails plays the same events again.
test.each(Array.from({ length: 12 }, (_, seed) => seed))(
  'one dialog is open, whatever happens: seed %i',
  (seed) => {
    const random = createRandom(seed);
    // Five names with three wishes each give events 0 to 14; the four below them are 15 to 18.
    const events: [string, () => void][] = [
      ...names.flatMap((_name, index) =>
        (['open', 'hidden', 'gone'] as const).map((next): [string, () => void] => [
          `${index} ${next}`,
          () => wish(index, next),
        ]),
      ),
      ['flow starts', startFlow],
      ['flow goes on', () => goOn(String(random(9)))],
      ['flow ends', endFlow],
      ['sign-out', () => store.dispatch(logoutAndClearStore())],
    ];
    const played: string[] = [];

    for (let moment = 0; moment < 60; moment += 1) {
      // One `act` around the whole group lets React settle after the last event, so events of one
      // moment really meet.
      act(() => {
        // A third of the events brings another one at the same moment.
        do {
          const [name, play] = events[random(events.length)];
          played.push(name);
          play();
        } while (random(3) === 0);
      });
      const isWanted = wishes.includes('open') || getSlot() === MODALS.PIN_CODE;
      // `played` stands on both sides of the comparison: it cannot cause a failure, but shows the
      // events that led to one.
      const seen = { played, open: getOpenDialogs().length, isSlotTaken: getSlot() !== null };
      expect(seen).toEqual({ played, open: isWanted ? 1 : 0, isSlotTaken: isWanted });
    }
  },
);

/** Whole numbers below a limit, the same ones for the same seed. */
function createRandom(seed: number) {
  // The 1 keeps the state from starting at zero, where it would stay. Seed 0 gives 48271 first,
  // and 48271 % 19 = 11, the event '3 gone'. The next state, 182605794, divides by 3, so a second
  // event joins it.
  let state = seed + 1;
  return (limit: number) => {
    state = (state * 48271) % 2147483647;
    return state % limit;
  };
}
