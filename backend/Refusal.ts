/** What the service refuses, with its code and its words. */
export class Refusal extends Error {
  code: number;

  constructor(code: number, message: string) {
    super(message);
    this.code = code;
  }
}
