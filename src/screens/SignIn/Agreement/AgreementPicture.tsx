/*
 * Draws the picture as vector shapes in a 104 by 104 box, tilted by 6 degrees about its centre at
 * 52, 52. Later shapes cover earlier ones, so each shadow has to stand before what casts it: the
 * sheet's shadow begins at 21, 11 and the sheet at 18, 6, which leaves it showing to the right and
 * below.
 */
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';

/** A signed sheet with a seal. Fills the square it stands in. */
export const AgreementPicture = () => (
  <Svg width="100%" height="100%" viewBox="0 0 104 104">
    <G transform="rotate(-6 52 52)">
      <Rect x={21} y={11} width={68} height={92} rx={5} fill={DARK_BLUE} opacity={0.1} />
      <Path d="M23 6H72L86 20V93A5 5 0 0 1 81 98H23A5 5 0 0 1 18 93V11A5 5 0 0 1 23 6Z" fill="#E9FBFF" />
      <Path d="M72 6V15A5 5 0 0 0 77 20H86Z" fill="#C2EAF2" />
      <Rect x={27} y={18} width={34} height={6} rx={3} fill="#00AAD2" />
      {[34, 43, 52, 61].map((y, index) => (
        <Rect key={y} x={27} y={y} width={index === 3 ? 32 : 50} height={3.4} rx={1.7} fill="#A9DCE8" />
      ))}
      <Path
        d="M28 84C33 72 38 74 36 81C35 87 41 80 44 79C47 79 44 84 48 83C51 82 52 80 56 81"
        stroke={DARK_BLUE}
        strokeWidth={2.4}
        strokeLinecap="round"
        fill="none"
      />
      <Circle cx={75} cy={81} r={9} fill={DARK_BLUE} opacity={0.1} />
      <Circle cx={72} cy={77} r={10} fill="#F7B546" />
      <Path
        d="M67.5 77L71 80.5L77 74"
        stroke="#FFFFFF"
        strokeWidth={2.4}
        strokeLinecap="round"
        strokeLinejoin="round"
        fill="none"
      />
    </G>
  </Svg>
);

/**
 * May stand below the component, since it is read when the picture renders and the module has run
 * by then.
 */
const DARK_BLUE = '#002C5F';
