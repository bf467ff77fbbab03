/*
 * Opens a photo viewer in a modal, starting at the second of two pictures.
 */
import { useState } from 'react';
import { Modal } from 'react-native';

import { StepButton } from '@/shared/buttons/StepButton';
import { PhotoViewer } from '@platform/PhotoViewer';
import { settings } from '@platform/settings';

import { Section } from '../Section';

/**
 * Joined as the module loads, so the base address must be set by then and end in its own slash.
 */
const photos = ['12/2476/1280.png', '12/2477/1280.png'].map((tile) => settings.MAP_TILES_URL + tile);

/** Swipe, pinch, double tap; a pull down closes it. */
export function PhotoViewerSection() {
  const [isOpen, setOpen] = useState(false);
  // Shared by the viewer's own closing and the modal's close request, such as Android's back
  // button.
  const close = () => setOpen(false);
  return (
    <Section title="PhotoViewer">
      <StepButton kind="side" onPress={() => setOpen(true)}>
        Open
      </StepButton>
      <Modal visible={isOpen} transparent onRequestClose={close}>
        <PhotoViewer photos={photos} startIndex={1} onClose={close} />
      </Modal>
    </Section>
  );
}
