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

// Open typefaces stand in for the maker's own, under its names. The last name of each is the UI kit's.
const everyday = [
  [Manrope_400Regular, typefaces.VelmoraSansHeadRegular, 'VelmoraSansHead-Regular'],
  [Manrope_500Medium, typefaces.VelmoraSansHeadMedium, 'VelmoraSansHead-Medium'],
  [Manrope_700Bold, typefaces.VelmoraSansHeadBold, 'VelmoraSansHead-Bold'],
  [Inter_400Regular, typefaces.VelmoraSansTextRegular, 'VelmoraSansText-Regular'],
  [Inter_500Medium, typefaces.VelmoraSansTextMedium, 'VelmoraSansText-Medium'],
  [Inter_700Bold, typefaces.VelmoraSansTextBold, 'VelmoraSansText-Bold'],
] as const;

const rare = [
  [Manrope_300Light, typefaces.VelmoraSansHeadLight, 'VelmoraSansHead-Light'],
  [Inter_400Regular_Italic, typefaces.VelmoraSansTextItalic, 'VelmoraSansText-Italic'],
  [Inter_500Medium_Italic, typefaces.VelmoraSansTextMediumItalic, 'VelmoraSansText-MediumItalic'],
  [Inter_700Bold_Italic, typefaces.VelmoraSansTextBoldItalic, 'VelmoraSansText-BoldItalic'],
] as const;

/**
 * Call it before the first text is drawn. It is done when the everyday faces are there; the rare ones follow once
 * the first screen stands. Where a face cannot be loaded, the system's own stands in: it never fails.
 */
export async function loadTypefaces(): Promise<void> {
  await load(everyday);
  afterInteractions(() => load(rare), 1000);
}

function load(faces: typeof everyday | typeof rare) {
  const files = faces.flatMap(([file, ...names]) => names.map((name) => [name, file]));
  return loadAsync(Object.fromEntries(files)).catch(() => undefined);
}
