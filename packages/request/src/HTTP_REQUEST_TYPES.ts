/**
 * Names the HTTP methods, with `as const` keeping each a literal type.
 */
export const HTTP_REQUEST_TYPES = { GET: 'GET', POST: 'POST', PUT: 'PUT', DELETE: 'DELETE' } as const;
