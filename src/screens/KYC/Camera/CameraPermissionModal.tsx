/*
 * Requests the permission once when it mounts and opens a dialog only if the answer is no. The
 * request is passed in, so the parent can keep its result; here only the dialog's visibility is
 * remembered.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { AlternativeModal } from '@/shared/dialogs/AlternativeModal';
import { alternativeModalContentStyles } from '@/shared/dialogs/alternativeModalContentStyles';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { cameraPermission } from '@platform/cameraPermission';

/** Asks for the camera, and after a refusal shows the way to the phone's settings. */
export function CameraPermissionModal({ requestPermission }: { requestPermission: () => Promise<boolean> }) {
  const [isRefused, setIsRefused] = useState(false);
  // Lets the effect below run only on mount, even if the parent passes a new function on each
  // render.
  const ask = useEffectEvent(requestPermission);
  const close = () => setIsRefused(false);

  // `void` drops the promise, because an effect may return only a cleanup function or nothing.
  useEffect(() => void ask().then((isGranted) => setIsRefused(!isGranted)), []);

  return (
    <AlternativeModal
      visible={isRefused}
      onRequestClose={close}
      primaryButtonText="ok"
      onPrimaryButtonPress={() => {
        // Closed first, so the dialog is not still open when the customer comes back from the
        // settings.
        close();
        cameraPermission.openSettings();
      }}
      showSecondaryButton
      secondaryButtonText="no_cancel"
      onSecondaryButtonPress={close}
    >
      <TextVelmora look="dialogTitle" locale="camera_permission_title" />
      <TextVelmora locale="camera_permission_text" style={alternativeModalContentStyles.modalText} />
    </AlternativeModal>
  );
}
