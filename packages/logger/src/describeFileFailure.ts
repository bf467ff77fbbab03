/** "No such file ENOENT" */
export function describeFileFailure(failure: unknown): string {
  const { message, code } = failure as { message?: string; code?: string };
  return `${message} ${code}`;
}
