/** What went wrong with a call to the identity service. */
export type FetchResponseError = {
  isError: true;
  error: unknown;
  /** Absent when no answer came. */
  statusCode?: number;
  message: string;
};

export const formErrorMessage = (
  error: unknown = '',
  statusCode?: number,
  message = '',
): FetchResponseError => ({ isError: true, error, statusCode, message });

export const isFetchResponseError = (value: unknown): value is FetchResponseError =>
  typeof value === 'object' && value !== null && (value as FetchResponseError).isError === true;
