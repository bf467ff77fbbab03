/*
 * Draws a landscape in SVG, in a coordinate space of 343 by 150. Later shapes cover earlier ones,
 * so the order runs from sky and circle through the two ranges of hills to the ground, the road
 * and its dashes. The hills end at y 94 and the ground begins at 93, an overlap of 1 that leaves
 * no gap between them. The road widens from 6 units at y 93 to 192 at the bottom edge.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Defs, LinearGradient, Path, Rect, Stop } from 'react-native-svg';

/** A road into the hills, as wide as its card. */
export const RoadPicture = () => (
  <View style={styles.picture}>
    <Svg width="100%" height="100%" viewBox="0 0 343 150">
      <Defs>
        <LinearGradient id="roadSky" x1={0} y1={0} x2={0} y2={1}>
          <Stop offset={0} stopColor="#63B8A0" />
          <Stop offset={0.6} stopColor="#BFE5D6" />
          <Stop offset={1} stopColor="#F3FBF5" />
        </LinearGradient>
        <LinearGradient id="roadGround" x1={0} y1={0} x2={0} y2={1}>
          <Stop offset={0} stopColor="#CFE6D2" />
          <Stop offset={1} stopColor="#9DC7A4" />
        </LinearGradient>
      </Defs>
      <Rect width={343} height={94} fill="url(#roadSky)" />
      <Circle cx={236} cy={48} r={26} fill="#FFFFFF" opacity={0.7} />
      <Path d="M0 94V66C30 50 62 46 96 62C128 40 168 40 204 64C244 48 296 46 343 68V94Z" fill="#9BD1BC" />
      <Path d="M0 94V80C44 66 84 70 122 84C170 70 214 72 252 84C284 74 316 74 343 80V94Z" fill="#5BA98E" />
      <Rect y={93} width={343} height={57} fill="url(#roadGround)" />
      <Path d="M186 93H192C190 108 232 122 262 150H70C116 126 184 112 186 93Z" fill="#3A4F5C" />
      <Path
        d="M189 96L188.6 102M187 107L184 112M181 117L176 123M172 129L166 138M162 144L158 150"
        stroke="#FFFFFF"
        strokeWidth={2}
      />
    </Svg>
  </View>
);

/**
 * Same ratio as the viewBox, so the drawing fills the view without empty margins: 343 wide gives
 * 150 high.
 */
const styles = StyleSheet.create({ picture: { aspectRatio: 343 / 150 } });
