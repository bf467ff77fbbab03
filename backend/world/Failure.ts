/** How a call goes wrong, or just differently, until the switch is taken back or used up. */
export type Failure = {
  /** Left out: for everybody, guests included. */
  phone?: string;
  /** As the README lists them: "driving/getDriving", "auth/refresh", "DELETE master-user/customer". */
  call: string;
  /** How many more times; left out: until the reset. */
  times?: number;

  /** Milliseconds to wait first. */
  delay?: number;
  /** Given in place of the call's own answer; the call itself does nothing. */
  answer?: unknown;
  /** Fields laid over the call's own answer. */
  change?: Record<string, unknown>;
  /** The service's error. */
  error?: { code: number; message: string };
  /** The HTTP status, with the body as it stands here. */
  status?: number;
  body?: string;
  /** The connection breaks. */
  drop?: boolean;
};
