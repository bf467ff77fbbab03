/*
 * Checks that `createFetchAction` keeps the newer of two answers when they arrive in reverse
 * order, with `setSessionID` as the visible result.
 */
import { createFetchAction } from './createFetchAction';
import { setSessionID } from './profile/profileSlice';
import { startStore } from './testing/startStore';

test('an answer that was overtaken by a newer one is dropped', async () => {
  const store = startStore();
  const give: ((answer: string) => void)[] = [];
  const ask = () => new Promise<string>((resolve) => give.push(resolve));
  const fetchSessionID = createFetchAction('test/fetch', ask, setSessionID);
  const first = store.dispatch(fetchSessionID());
  const second = store.dispatch(fetchSessionID());

  give[1]('new');
  await second;
  expect(store.getState().profile.sessionID).toBe('new');

  // The first question has turn 1, while turn 2 is already kept, so 1 < 2 drops this answer.
  give[0]('old');
  await first;
  expect(store.getState().profile.sessionID).toBe('new');
});
