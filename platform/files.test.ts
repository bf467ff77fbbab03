/*
 * Runs the browser's file store through folders, removal, appending and copying. Both tests share
 * one store.
 */
import { files } from './files.web';

const { documentsFolder, downloadsFolder } = files;
const logs = `${documentsFolder}/Logs`;

test('folders list what lies directly in them and go with all their content', async () => {
  await files.makeFolder(logs);
  await files.write(`${logs}/old/a.txt`, 'a');
  // Its path starts with that of the folder but has no slash after it, so it must be neither
  // listed nor removed.
  await files.write(`${documentsFolder}/Logs2`, 'a neighbour with a similar name');
  // The file lies deeper, so only the folder on its way shows.
  expect(await files.list(logs)).toEqual([{ name: 'old', path: `${logs}/old` }]);

  await files.remove(logs);
  await expect(files.readText(`${logs}/old/a.txt`)).rejects.toMatchObject({ code: 'ENOENT' });
  await expect(files.remove(logs)).rejects.toMatchObject({ code: 'ENOENT' });
  expect(await files.list(documentsFolder)).toHaveLength(1);
});

test('entries appended at the same time keep their order, in the copy too', async () => {
  const [log, copy] = [`${documentsFolder}/log.txt`, `${downloadsFolder}/log.txt`];
  // Started without waiting for one another, so an append that read and wrote separately could
  // lose entries.
  await Promise.all(['раз ', 'два ', 'три'].map((entry) => files.append(log, entry)));
  await files.copy(log, copy);
  expect(await files.readText(copy)).toBe('раз два три');
  expect(await files.readBase64(copy)).toBe(Buffer.from('раз два три').toString('base64'));
});
