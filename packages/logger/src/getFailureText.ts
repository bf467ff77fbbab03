/** The message of whatever was thrown, or the thing itself when it has none. */
export function getFailureText(failure: unknown): unknown {
  const hasMessage = typeof failure === 'object' && failure !== null && 'message' in failure;
  return hasMessage && failure.message ? failure.message : failure;
}
