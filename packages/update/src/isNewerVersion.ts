const toNumbers = (version: string) => version.split('.').map((segment) => Number.parseInt(segment, 10) || 0);

/** Compares segment by segment: 4.100.0 is newer than 4.31.1, and 4.4 is not. */
export function isNewerVersion(version: string, installed: string): boolean {
  const ours = toNumbers(installed);
  const theirs = toNumbers(version);
  const length = Math.max(ours.length, theirs.length);
  const differences = Array.from({ length }, (_, index) => (theirs[index] ?? 0) - (ours[index] ?? 0));
  return (differences.find(Boolean) ?? 0) > 0;
}
