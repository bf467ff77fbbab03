import { useEffect, useState } from 'react';

import { cameraPermission } from '@platform/cameraPermission';
import { foreground } from '@platform/foreground';

/** Whether the camera may be used; `null` until the phone has said so. */
export function useCameraPermission() {
  const [hasPermission, setHasPermission] = useState<boolean | null>(null);

  useEffect(() => {
    let isOpen = true;
    async function check() {
      const isGranted = await cameraPermission.isGranted();
      if (isOpen) setHasPermission(isGranted);
    }
    void check();
    // The customer may come back from the system's settings.
    const stopListening = foreground.onChange((state) => state === 'active' && check());
    return () => {
      isOpen = false;
      stopListening();
    };
  }, []);

  async function requestPermission() {
    const isGranted = await cameraPermission.request();
    setHasPermission(isGranted);
    return isGranted;
  }

  return { hasPermission, requestPermission };
}
