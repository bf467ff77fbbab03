/*
 * Runs the camera through its steps: switch it on, change sides, take a photo and go back to the
 * live picture. The live view is mounted while the camera is on and no photo is held, so taking
 * one replaces the view with the still.
 */
import { Image } from 'expo-image';
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import { StepButton } from '@/shared/buttons/StepButton';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { Camera } from '@platform/Camera';
import type { CameraHandle, CameraPhoto, CameraPosition } from '@platform/Camera.types';
import { useCameraDevice } from '@platform/useCameraDevice';

import { Section } from '../Section';

export function CameraSection() {
  // Empty while the live view is not mounted. The photo button then gets undefined from the
  // optional call, and nothing changes.
  const camera = useRef<CameraHandle>(null);
  const [position, setPosition] = useState<CameraPosition>('back');
  const [isOn, setOn] = useState(false);
  // Decides what the photo button does: with a photo held, a press drops it, otherwise it takes
  // one.
  const [photo, setPhoto] = useState<CameraPhoto>();
  const device = useCameraDevice(position);

  return (
    <Section title="Camera">
      {isOn && !photo && <Camera ref={camera} position={position} isActive={isOn} style={styles.picture} />}
      {photo && <Image source={photo} style={styles.picture} />}
      <TextVelmora size={14}>{`${position}: ${JSON.stringify(device)}`}</TextVelmora>
      <StepButton kind="side" onPress={() => setOn(!isOn)}>
        On, off
      </StepButton>
      <StepButton kind="side" onPress={() => setPosition(position === 'back' ? 'front' : 'back')}>
        Other side
      </StepButton>
      <StepButton
        kind="side"
        onPress={async () => setPhoto(photo ? undefined : await camera.current?.takePhoto({ flash: 'off' }))}
      >
        Photo
      </StepButton>
    </Section>
  );
}

const styles = StyleSheet.create({ picture: { height: 300 } });
