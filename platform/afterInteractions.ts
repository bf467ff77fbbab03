// Safari and the unit tests know no idle time.
const whenIdle = globalThis.requestIdleCallback ?? ((run: () => void) => setTimeout(run, 0));

/**
 * Runs a task once the application has drawn what the last press changed, and `delay` milliseconds later
 * if a transition has to end first. The returned function cancels it.
 */
export function afterInteractions(task: () => void, delay = 0) {
  let isCancelled = false;
  const run = () => !isCancelled && task();
  whenIdle(() => (delay ? setTimeout(run, delay) : run()), { timeout: 500 });
  return () => void (isCancelled = true);
}
