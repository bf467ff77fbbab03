import type { Alert, AlertQuestion } from './alert.types';
import { createSignal } from './createSignal';

let questions: AlertQuestion[] = [];
const changed = createSignal();

function setQuestions(newQuestions: AlertQuestion[]) {
  questions = newQuestions;
  changed.send();
}

/** The toolkit shows no alert in the browser: questions wait here for `AlertHost` to draw them. */
export const alert = {
  show: (question: AlertQuestion) => setQuestions([...questions, question]),
  getFirst: () => questions[0] as AlertQuestion | undefined,
  removeFirst: () => setQuestions(questions.slice(1)),
  subscribe: changed.listen,
} satisfies Alert & Record<string, unknown>;
