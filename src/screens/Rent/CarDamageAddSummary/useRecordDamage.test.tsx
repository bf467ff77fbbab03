/*
 * Drives useRecordDamage through a real store and answers made up per endpoint, pressing as a user
 * would and counting what arrives. One test loses each answer to a put, the other keeps the list
 * of damages unreadable. Both look at what was put and how often onRecorded ran.
 */
import { act, renderHook } from '@testing-library/react';
import { Provider } from 'react-redux';

import { answerWith } from '@/api/testing/answerWith';
import { loseConnection } from '@/api/testing/loseConnection';
import { refusal } from '@/api/testing/refusal';
import { startStore } from '@/store/testing/startStore';
import { files } from '@platform/files';

import { useRecordDamage } from './useRecordDamage';

type Put = { damagePhotos: string[] };

const damage = {
  damageCategory: { part: 'ext_top', title: 'the_roof' },
  damageType: { title: 'dent', description: 'dent_desc' },
} as const;

/**
 * Each path matches a file written in startRecording, whose content is its own name, so a decoded
 * photo tells which one it was.
 */
const photos = ['a', 'b', 'c'].map((name) => ({ path: `/${name}`, uri: '' }) as never);

async function startRecording(answers: Parameters<typeof answerWith>[0]) {
  const store = startStore();
  answerWith(answers);
  for (const name of ['a', 'b', 'c']) await files.write(`/${name}`, name);
  const onRecorded = jest.fn();
  const { result } = renderHook(() => useRecordDamage(damage, onRecorded), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  // One press with the first count photos, on the same hook instance, so its refs live on between
  // presses.
  return { onRecorded, record: (count: number) => act(() => result.current.run(photos.slice(0, count))) };
}

test('every photo arrives once, though answers are lost and photos are added meanwhile', async () => {
  // One entry for each put that reached the service; its length is also the number of damages that
  // damage/get lists.
  const saved: string[][] = [];
  let isOnline = true;
  const { onRecorded, record } = await startRecording({
    'damage/get': () => (isOnline ? saved.map(() => ({ class: 'dent' })) : loseConnection()),
    'damage/put': ({ damagePhotos }: Put) => {
      saved.push(damagePhotos.map(atob));
      isOnline = false; // the answer is lost, and so is the question that follows
      return loseConnection();
    },
  });
  // Press 1 sends a. Press 2 finds one damage instead of none, so it skips a and sends b and c.
  // Press 3 finds two instead of one and sends nothing.
  for (const count of [1, 3, 3]) {
    isOnline = true;
    await record(count);
  }
  expect(saved).toEqual([['a'], ['b', 'c']]);
  expect(onRecorded).toHaveBeenCalledTimes(1);
});

test('a damage is recorded, and only once, though the list of the others can’t be read', async () => {
  const put = jest.fn().mockReturnValueOnce(refusal(400, 'Too large')).mockReturnValue({});
  const { onRecorded, record } = await startRecording({ 'damage/get': { code: 500 }, 'damage/put': put });
  // The first press is refused, the second succeeds, and the third still reports success.
  for (const recordedCount of [0, 1, 2]) {
    await record(1);
    expect(onRecorded).toHaveBeenCalledTimes(recordedCount);
  }
  expect(put).toHaveBeenCalledTimes(2); // the last press had nothing to send any more
});
