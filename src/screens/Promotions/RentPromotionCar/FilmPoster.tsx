/*
 * Paints the poster in layers from back to front: sky, sun, far houses, near houses, road. The
 * picture covers its whole parent, and what does not fit is cut off at the top or evenly at the
 * sides. In a parent of 375 × 500 the scale stays 1 and the upper 100 units are lost.
 */
import { StyleSheet } from 'react-native';
import Svg, { Circle, Defs, LinearGradient, Path, Rect, Stop } from 'react-native-svg';

/** A red evening over a city: the ground of the film's poster. Its road lies at the bottom, whatever its height. */
export const FilmPoster = () => (
  <Svg
    width="100%"
    height="100%"
    viewBox="0 0 375 600"
    preserveAspectRatio="xMidYMax slice"
    style={StyleSheet.absoluteFill}
  >
    <Defs>
      <LinearGradient id="posterSky" x1="0" y1="0" x2="0" y2="1">
        <Stop offset="0" stopColor="#B21F24" />
        <Stop offset="0.72" stopColor="#E4572E" />
        <Stop offset="1" stopColor="#F2A65A" />
      </LinearGradient>
      <LinearGradient id="posterRoad" x1="0" y1="0" x2="0" y2="1">
        <Stop offset="0" stopColor="#4A0F16" />
        <Stop offset="1" stopColor="#1F070B" />
      </LinearGradient>
    </Defs>
    <Rect width="375" height="420" fill="url(#posterSky)" />
    <Circle cx="188" cy="300" r="96" fill="#FFD9B8" fillOpacity={0.85} />
    <Path d={FAR_HOUSES} fill="#A3262A" fillOpacity={0.7} />
    <Path d={NEAR_HOUSES} fill="#6B141B" />
    <Rect y="400" width="375" height="200" fill="url(#posterRoad)" />
  </Svg>
);

/**
 * Both rows of houses stand on y 400, where the road begins. The sky reaches down to 420, so no
 * gap can open between them.
 */
const FAR_HOUSES =
  'M0 400V300H26V262H52V320H74V240H92V226H104V240H118V330H146V290H176V344H206V276H232V310H258V232H286V318H312V270H340V250H375V400Z';
const NEAR_HOUSES =
  'M0 400V344H34V326H62V366H96V340H122V372H160V358H196V376H236V346H262V362H296V330H328V352H352V318H375V400Z';
