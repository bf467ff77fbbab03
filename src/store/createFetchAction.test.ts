import { createFetchAction } from './createFetchAction';
import { setVehicleID } from './profile/profileSlice';
import { startStore } from './testing/startStore';

test('an answer that was overtaken by a newer one is dropped', async () => {
  const store = startStore();
  const give: ((answer: string) => void)[] = [];
  const ask = () => new Promise<string>((resolve) => give.push(resolve));
  const fetchVehicleID = createFetchAction('test/fetch', ask, setVehicleID);
  const ends = [store.dispatch(fetchVehicleID()), store.dispatch(fetchVehicleID())];

  for (const [question, answer] of [
    [1, 'new'],
    [0, 'old'],
  ] as const) {
    give[question](answer);
    await ends[question];
    expect(store.getState().profile.vehicleID).toBe('new');
  }
});
