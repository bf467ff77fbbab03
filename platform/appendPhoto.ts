import { File } from 'expo-file-system';

import type { AppendPhoto } from './appendPhoto.types';

// Expo's `fetch` asks each part for its `bytes`; it takes no `uri`, as the one of React Native does.
export const appendPhoto: AppendPhoto = async (form, partName, { uri, name }) => {
  const bytes = async () => new Uint8Array(await new File(uri).arrayBuffer());
  const part = { name, type: 'image/jpeg', bytes };
  form.append(partName, part as unknown as Blob);
};
