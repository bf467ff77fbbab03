export type Links = {
  /** Opens a web, telephone, mail or store address outside the application. Nobody waits for it; a failure is silent. */
  open(address: string): void;
};
