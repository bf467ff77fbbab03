/** Tells everybody who listens at the time. `listen` gives what ends the listening. */
export function createSignal<Value = void>() {
  const listeners = new Set<(value: Value) => void>();
  return {
    send: (value: Value) => [...listeners].forEach((listener) => listener(value)),
    listen(listener: (value: Value) => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}
