/** What `attempt` gives, or `fallback` when it throws. */
export function orElse<Value>(fallback: Value, attempt: () => Value): Value {
  try {
    return attempt();
  } catch {
    return fallback;
  }
}
