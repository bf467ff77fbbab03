import { useEffect, useState } from 'react';

/**
 * What was typed on the pages of a company's registration. The search makes one and the pages hand it on, so that who
 * goes back and on again finds their words; it ends with the search.
 */
export type Typed = {
  read: (subject: string) => unknown;
  write: (subject: string, form: object) => void;
};

/** Two functions, since the store freezes a plain record in the parameters of a route. */
export function createTyped(): Typed {
  const forms = new Map<string, object>();
  return { read: (subject) => forms.get(subject), write: (subject, form) => forms.set(subject, form) };
}

/** The state of a page's form. The subject tells what the page is about: another company has other accounts. */
export function useTyped<Form extends object>(typed: Typed | undefined, subject: string, start: () => Form) {
  const [form, setForm] = useState<Form>(() => (typed?.read(subject) as Form | undefined) ?? start());
  useEffect(() => {
    typed?.write(subject, form);
  }, [typed, subject, form]);

  const change = (changes: Partial<Form>) => setForm((before) => ({ ...before, ...changes }));
  return [form, change] as const;
}
