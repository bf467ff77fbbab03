/** What the service refuses, with its code and its words. */
export class Refusal extends Error {
  code: number;

  constructor(code: number, message: string) {
    super(message);
    this.code = code;
  }

  /** A wrapped answer carries it with status 200, a plain one has it as the status itself. */
  answer(isWrapped: boolean) {
    const { code, message } = this;
    return isWrapped
      ? Response.json({ error: { code, message } })
      : Response.json({ error: `Error ${code}`, message }, { status: code });
  }
}
