/*
 * Runs three videos side by side: a clip that a button pauses, a source meant to fail, and a
 * player without callbacks. The first reports its size and the second its failure, both into one
 * list that is shown as text.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { StepButton } from '@/shared/buttons/StepButton';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { settings } from '@platform/settings';
import { Video } from '@platform/Video';

import { Section } from '../Section';

const clip = `${settings.KIT_IMAGES_URL}/videos/dorna.webm`;

export function VideoSection() {
  const [isPaused, setPaused] = useState(false);
  const [reports, setReports] = useState<string[]>([]);
  // Builds on the current list instead of the one from this render, so two reports that arrive
  // together are both kept.
  const report = (text: string) => setReports((all) => [...all, text]);
  return (
    <Section title="Video">
      <Video
        source={clip}
        kind="clip"
        style={styles.video}
        isPaused={isPaused}
        onLoad={({ width, height }) => report(`${width} × ${height}`)}
      />
      <TextVelmora size={14}>{`reported: ${reports.join(', ')}`}</TextVelmora>
      <StepButton kind="side" onPress={() => setPaused(!isPaused)}>
        Pause, play
      </StepButton>
      <Video
        source={`${clip}.missing`}
        kind="player"
        style={styles.video}
        onError={() => report('the second one failed')}
      />
      <Video source={clip} kind="player" style={styles.video} />
    </Section>
  );
}

const styles = StyleSheet.create({ video: { height: 180 } });
