import { useEffect, useEffectEvent, useState } from 'react';

import { useLocale } from '@packages/localisation';
import { biometry } from '@platform/biometry';
import type { BiometryKind, BiometryTexts } from '@platform/biometry.types';

/** Asks for the customer's face or finger: by itself as soon as it is wanted, and again on demand. */
export function useBiometry(isWanted: boolean, onRecognised: () => void) {
  const { getLocale } = useLocale();
  const [biometryType, setBiometryType] = useState<BiometryKind | null>(null);

  async function askForBiometry() {
    const texts = { promptMessage: getLocale('authorization'), cancelLabel: getLocale('cancel') };
    if (await isRecognised(texts, setBiometryType)) onRecognised();
  }

  const askAtOnce = useEffectEvent(askForBiometry);
  useEffect(() => {
    if (isWanted) void askAtOnce();
  }, [isWanted]);

  return { biometryType, askForBiometry };
}

/** A phone without biometry, a refusal and a stranger's face all come to the same: there is still the PIN. */
async function isRecognised(texts: BiometryTexts, onKind: (kind: BiometryKind) => void) {
  try {
    const kind = await biometry.getKind();
    if (!kind) return false;
    onKind(kind);
    await biometry.authenticate(texts);
    return true;
  } catch {
    return false;
  }
}
