/** Plays nothing where the phone cannot or its owner has turned it off. */
export type Haptics = {
  lightImpact(): void;
  success(): void;
  warning(): void;
  error(): void;
  vibrate(milliseconds: number): void;
};
