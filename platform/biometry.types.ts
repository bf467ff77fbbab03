/** `true` stands for whatever an Android phone has. */
export type BiometryKind = 'FaceID' | 'TouchID' | true;

/** The words of the system's question. */
export type BiometryTexts = { promptMessage: string; cancelLabel: string };

export type Biometry = {
  /** `null` when the phone has no biometry or its owner has not set it up. */
  getKind(): Promise<BiometryKind | null>;
  /** Shows the system's own question; rejects when it is cancelled or fails. */
  authenticate(texts: BiometryTexts): Promise<void>;
};
