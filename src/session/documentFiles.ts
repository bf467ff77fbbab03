import { files } from '@platform/files';

/** Where a document lies that was handed to another application. */
export const SHARED_DOCUMENTS = `${files.cacheFolder}/documents`;

/** Removes the documents that the customer has opened or shared: contracts, acts, policies. */
export async function removeDocuments() {
  const cached = await files.list(files.cacheFolder);
  const documents = cached.filter(({ name, path }) => path === SHARED_DOCUMENTS || name.includes('.pdf'));
  await Promise.all(documents.map(({ path }) => files.remove(path)));
}
