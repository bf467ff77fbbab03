import { HTTP_REQUEST_TYPES, fetchAPI } from '@packages/request';

import { readLocaleRecords } from './localeRecords';
import type { LocaleVersions } from './localeRecords';

/** The versions of the backend's texts; none when it does not answer. */
export async function getServerLocaleVersions(projectId: string): Promise<LocaleVersions> {
  const versions = Object.entries((await ask(projectId, 'locale/versions')) ?? {});
  return Object.fromEntries(versions.filter(([, version]) => typeof version === 'number'));
}

/** All texts of the backend; none when it does not answer. */
export const getServerLocale = async (projectId: string) =>
  readLocaleRecords(await ask(projectId, 'locale/locales'));

async function ask(projectId: string, endpoint: string) {
  const outcome = await fetchAPI({
    fetchAPIData: { endpoint, method: HTTP_REQUEST_TYPES.POST },
    projectId,
  });
  return outcome && 'data' in outcome ? (outcome.data as { result?: object }).result : undefined;
}
