import { createFetchAction } from './createFetchAction';
import { setSessionID } from './profile/profileSlice';
import { startStore } from './testing/startStore';

test('an answer that was overtaken by a newer one is dropped', async () => {
  const store = startStore();
  const give: ((answer: string) => void)[] = [];
  const ask = () => new Promise<string>((resolve) => give.push(resolve));
  const fetchSessionID = createFetchAction('test/fetch', ask, setSessionID);
  const ends = [store.dispatch(fetchSessionID()), store.dispatch(fetchSessionID())];

  for (const [question, answer] of [
    [1, 'new'],
    [0, 'old'],
  ] as const) {
    give[question](answer);
    await ends[question];
    expect(store.getState().profile.sessionID).toBe('new');
  }
});
