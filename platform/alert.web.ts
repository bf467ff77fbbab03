import type { Alert, AlertQuestion } from './alert.types';
import { createValue } from './createValue';

const questions = createValue<AlertQuestion[]>([]);

/** The toolkit shows no alert in the browser: questions wait here for `AlertHost` to draw them. */
export const alert = {
  show: (question: AlertQuestion) => questions.set([...questions.get(), question]),
  getFirst: () => questions.get()[0] as AlertQuestion | undefined,
  removeFirst: () => questions.set(questions.get().slice(1)),
  subscribe: questions.subscribe,
} satisfies Alert & Record<string, unknown>;
