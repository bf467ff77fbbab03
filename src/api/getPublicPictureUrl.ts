import { getAPIHost } from '@packages/request';

/** The few pictures that do not lie under the image host. Their paths begin with a slash. */
export const getPublicPictureUrl = (path: string) => `${getAPIHost()}public${path}`;
