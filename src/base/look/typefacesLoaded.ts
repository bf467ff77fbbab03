import { Inter_400Regular } from '@expo-google-fonts/inter/400Regular';
import { Inter_400Regular_Italic } from '@expo-google-fonts/inter/400Regular_Italic';
import { Inter_500Medium } from '@expo-google-fonts/inter/500Medium';
import { Inter_500Medium_Italic } from '@expo-google-fonts/inter/500Medium_Italic';
import { Inter_700Bold } from '@expo-google-fonts/inter/700Bold';
import { Inter_700Bold_Italic } from '@expo-google-fonts/inter/700Bold_Italic';
import { Manrope_300Light } from '@expo-google-fonts/manrope/300Light';
import { Manrope_400Regular } from '@expo-google-fonts/manrope/400Regular';
import { Manrope_500Medium } from '@expo-google-fonts/manrope/500Medium';
import { Manrope_700Bold } from '@expo-google-fonts/manrope/700Bold';
import { loadAsync } from 'expo-font';

import { afterInteractions } from '@platform/afterInteractions';

import * as typefaces from './typefaces';

// Open typefaces stand in for the maker's own, under its names.
const everyday = {
  [typefaces.VelmoraSansHeadRegular]: Manrope_400Regular,
  [typefaces.VelmoraSansHeadMedium]: Manrope_500Medium,
  [typefaces.VelmoraSansHeadBold]: Manrope_700Bold,
  [typefaces.VelmoraSansTextRegular]: Inter_400Regular,
  [typefaces.VelmoraSansTextMedium]: Inter_500Medium,
  [typefaces.VelmoraSansTextBold]: Inter_700Bold,
};

const rare = {
  [typefaces.VelmoraSansHeadLight]: Manrope_300Light,
  [typefaces.VelmoraSansTextItalic]: Inter_400Regular_Italic,
  [typefaces.VelmoraSansTextMediumItalic]: Inter_500Medium_Italic,
  [typefaces.VelmoraSansTextBoldItalic]: Inter_700Bold_Italic,
  // The UI kit has names of its own.
  'VelmoraSansHead-Light': Manrope_300Light,
  'VelmoraSansHead-Regular': Manrope_400Regular,
  'VelmoraSansHead-Medium': Manrope_500Medium,
  'VelmoraSansHead-Bold': Manrope_700Bold,
  'VelmoraSansText-Regular': Inter_400Regular,
  'VelmoraSansText-Italic': Inter_400Regular_Italic,
  'VelmoraSansText-Medium': Inter_500Medium,
  'VelmoraSansText-MediumItalic': Inter_500Medium_Italic,
  'VelmoraSansText-Bold': Inter_700Bold,
  'VelmoraSansText-BoldItalic': Inter_700Bold_Italic,
};

const load = (faces: Record<string, number>) => loadAsync(faces).catch(() => undefined);

/**
 * Kept once the everyday faces are there; no text may be drawn before. The rare ones follow when the first screen
 * stands. Where a face cannot be loaded, the system's own stands in: the promise always holds.
 */
export const typefacesLoaded = load(everyday).then(() => void afterInteractions(() => load(rare), 1000));
