/** What kept the photos from being taken over. */
export type UploadProblem = 'check_connection' | 'retry_later' | 'notAccepted';

/** `answer` is the service's, or the failure of the request. Only `status` "ok" means that it has the photos. */
export function getUploadProblem(answer: unknown): UploadProblem | undefined {
  if (answer instanceof SyntaxError) return 'retry_later'; // an error page in place of an answer
  if (answer instanceof Error || !answer) return 'check_connection';
  return (answer as { status?: unknown }).status === 'ok' ? undefined : 'notAccepted';
}
