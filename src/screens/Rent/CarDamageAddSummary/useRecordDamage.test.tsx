import { act, renderHook } from '@testing-library/react';
import { Provider } from 'react-redux';

import { answerWith } from '@/api/testing/answerWith';
import { loseConnection } from '@/api/testing/loseConnection';
import { startStore } from '@/store/testing/startStore';
import { files } from '@platform/files';

import { useRecordDamage } from './useRecordDamage';

type Put = { damagePhotos: string[] };

const damage = {
  damageCategory: { part: 'ext_top', title: 'the_roof' },
  damageType: { title: 'dent', description: 'dent_desc' },
} as const;

test('every photo arrives once, though answers are lost and photos are added meanwhile', async () => {
  const store = startStore();
  const saved: string[][] = [];
  let isOnline = true;
  answerWith({
    'damage/get': () => (isOnline ? saved.map(() => ({ class: 'dent' })) : loseConnection()),
    'damage/put': ({ damagePhotos }: Put) => {
      saved.push(damagePhotos.map(atob));
      isOnline = false; // the answer is lost, and so is the question that follows
      return loseConnection();
    },
  });
  const photos = ['a', 'b', 'c'].map((name) => ({ path: `/${name}`, uri: '' }) as never);
  for (const name of ['a', 'b', 'c']) await files.write(`/${name}`, name);

  const onRecorded = jest.fn();
  const { result } = renderHook(() => useRecordDamage(damage, onRecorded), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  for (const count of [1, 3, 3]) {
    isOnline = true;
    await act(() => result.current.run(photos.slice(0, count)));
  }
  expect(saved).toEqual([['a'], ['b', 'c']]);
  expect(onRecorded).toHaveBeenCalledTimes(1);
});
