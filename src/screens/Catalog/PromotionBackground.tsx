import { StyleSheet } from 'react-native';
import Svg, { Circle, Defs, LinearGradient, Path, Stop } from 'react-native-svg';

/** The lights of a film's first night, behind the car that plays in it. */
export const PromotionBackground = () => (
  <Svg
    width="100%"
    height="100%"
    viewBox="0 0 343 250"
    preserveAspectRatio="xMidYMid slice"
    style={StyleSheet.absoluteFill}
  >
    <Defs>
      <LinearGradient id="filmLight" x1="0" y1="0" x2="0" y2="1">
        <Stop offset="0" stopColor="#ffffff" stopOpacity={0.16} />
        <Stop offset="1" stopColor="#ffffff" stopOpacity={0} />
      </LinearGradient>
    </Defs>
    <Path d="M30 -20 L60 -20 L250 260 L90 260 Z" fill="url(#filmLight)" />
    <Path d="M283 -20 L313 -20 L253 260 L93 260 Z" fill="url(#filmLight)" />
    <Circle cx="172" cy="400" r="220" fill="#eab11f" fillOpacity={0.08} />
  </Svg>
);
