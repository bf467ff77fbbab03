import { PROJECT_ID } from './PROJECT_ID';

/** The backend of one project wants to be told the customer's role. */
export const getHeaders = (projectId: string, headers: Record<string, string>): Record<string, string> =>
  projectId === PROJECT_ID.TIV ? { ...headers, 'X-Role': 'customer' } : headers;
