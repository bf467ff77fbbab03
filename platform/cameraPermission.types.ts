export type CameraPermission = {
  isGranted(): Promise<boolean>;
  /** Asks the customer, unless the system knows the answer. */
  request(): Promise<boolean>;
  /** The application's page in the system's settings, where a refusal can be taken back. */
  openSettings(): void;
};
