/** Failures are silent. */
export type FirebaseAnalytics = {
  /**
   * Resolving means that the attempt is over, not that it succeeded.
   */
  setSessionTimeout(milliseconds: number): Promise<void>;
  setEnabled(isEnabled: boolean): Promise<void>;
  setUserId(id: string | null): Promise<void>;
};
