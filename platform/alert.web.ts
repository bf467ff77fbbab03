import type { Alert, AlertQuestion } from './alert.types';

let questions: AlertQuestion[] = [];
const listeners = new Set<() => void>();

function setQuestions(newQuestions: AlertQuestion[]) {
  questions = newQuestions;
  listeners.forEach((listener) => listener());
}

/** The toolkit shows no alert in the browser: questions wait here for `AlertHost` to draw them. */
export const alert = {
  show: (question: AlertQuestion) => setQuestions([...questions, question]),
  getFirst: () => questions[0] as AlertQuestion | undefined,
  removeFirst: () => setQuestions(questions.slice(1)),
  subscribe(listener: () => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
} satisfies Alert & Record<string, unknown>;
