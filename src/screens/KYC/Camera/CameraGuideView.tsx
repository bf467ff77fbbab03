/*
 * Covers the camera's picture with the progress of the series, one line of advice and, until there
 * is a photo, the frame for the document. `hasPhoto` swaps the advice and removes the frame in the
 * same render. The layer ignores touches, so they reach what lies below.
 */
import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';

import { PhotoSeries } from '../PhotoSeries';
import type { CameraGuide } from './CameraGuide';
import { GuideFrame, SHADE } from './GuideFrame';

/** Lies over the picture: what to photograph and how, then what to look for in the photo. */
export function CameraGuideView({ guide, hasPhoto }: { guide: CameraGuide; hasPhoto: boolean }) {
  const { getLocale } = useLocale();
  // The words take the height they need and the frame fills the rest, so a longer text leaves a
  // smaller frame.
  return (
    <View style={StyleSheet.absoluteFill} pointerEvents="none">
      <View style={styles.words}>
        <PhotoSeries series={guide.series} current={guide.current} isOnPicture />
        <TextVelmora look="text" aria-live="polite" color={APP_COLORS.WHITE}>
          {hasPhoto ? getLocale('photo_check') : guide.text}
        </TextVelmora>
      </View>
      {!hasPhoto && <GuideFrame shape={guide.shape} />}
    </View>
  );
}

const styles = StyleSheet.create({
  words: {
    gap: scaleVertical(12),
    paddingHorizontal: scaleHorizontal(16),
    paddingVertical: scaleVertical(12),
    backgroundColor: SHADE,
  },
});
