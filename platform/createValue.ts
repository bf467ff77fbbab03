import { createSignal } from './createSignal';

/** A value outside React; `useSyncExternalStore(x.subscribe, x.get)` follows it. */
export function createValue<Value>(value: Value) {
  const changed = createSignal();
  return {
    get: () => value,
    set(newValue: Value) {
      value = newValue;
      changed.send();
    },
    subscribe: changed.listen,
  };
}
