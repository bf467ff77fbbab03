import { useEffect, useEffectEvent, useState } from 'react';

import { biometry } from '@platform/biometry';
import type { BiometryKind } from '@platform/biometry.types';

/** Asks for the customer's face or finger: by itself as soon as it is wanted, and again on demand. */
export function useBiometry(isWanted: boolean, onRecognised: () => void) {
  const [biometryType, setBiometryType] = useState<BiometryKind | null>(null);

  async function askForBiometry() {
    if (await isRecognised(setBiometryType)) onRecognised();
  }

  const askAtOnce = useEffectEvent(askForBiometry);
  useEffect(() => {
    if (isWanted) void askAtOnce();
  }, [isWanted]);

  return { biometryType, askForBiometry };
}

/** A phone without biometry, a refusal and a stranger's face all come to the same: there is still the PIN. */
async function isRecognised(onKind: (kind: BiometryKind) => void) {
  try {
    const kind = await biometry.getKind();
    if (!kind) return false;
    onKind(kind);
    await biometry.authenticate();
    return true;
  } catch {
    return false;
  }
}
