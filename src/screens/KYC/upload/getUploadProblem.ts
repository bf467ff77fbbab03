/** What kept the photos from being taken over. */
export type UploadProblem = 'check_connection' | 'retry_later' | 'photos_not_accepted';

/** Reads the service's answer, or the error in place of one. Only `status` "ok" means that it has the photos. */
export function getUploadProblem(answer: unknown): UploadProblem | undefined {
  const { status, name } = (answer ?? {}) as { status?: unknown; name?: unknown };
  if (status === 'ok') return undefined;
  if (name === 'SyntaxError') return 'retry_later'; // a page of a server in trouble
  return name ? 'check_connection' : 'photos_not_accepted';
}
