/*
 * Draws a tilted bank card with a white cross on a dark disc at its lower right. Later shapes
 * cover earlier ones, so each shadow must come before the shape that casts it. All is placed in a
 * box of 240 by 240 that is scaled to the parent, which therefore needs a size of its own.
 */
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';

/** A bank card that was not accepted. Fills the square it stands in. */
export const CardPicture = () => (
  <Svg width="100%" height="100%" viewBox="0 0 240 240">
    <Circle cx={120} cy={120} r={100} fill="#E9FBFF" />
    <G transform="rotate(-7 120 118)">
      <Rect x={41} y={71} width={164} height={104} rx={12} fill={DARK_BLUE} opacity={0.1} />
      <Rect x={38} y={66} width={164} height={104} rx={12} fill="#00AAD2" />
      <Path
        d="M38 150C92 150 156 118 176 66H190A12 12 0 0 1 202 78V158A12 12 0 0 1 190 170H50A12 12 0 0 1 38 158Z"
        fill="#0092B8"
      />
      <Rect x={54} y={86} width={30} height={23} rx={5} fill="#F7B546" />
      <Path d="M54 97.5H64M74 97.5H84M64 86V109M74 86V109" stroke="#00AAD2" strokeWidth={2} />
      {[54, 86, 118, 150].map((x) => (
        <Rect key={x} x={x} y={124} width={24} height={7} rx={3.5} fill="#FFFFFF" />
      ))}
      <Rect x={54} y={144} width={56} height={6} rx={3} fill="#7FD4E8" />
    </G>
    <Circle cx={189} cy={171} r={30} fill={DARK_BLUE} opacity={0.1} />
    <Circle cx={186} cy={166} r={30} fill={DARK_BLUE} />
    <Path d="M176 156L196 176M196 156L176 176" stroke="#FFFFFF" strokeWidth={6} strokeLinecap="round" />
  </Svg>
);

/**
 * Fills the disc in full, and both shadows at a tenth of its strength.
 */
const DARK_BLUE = '#002C5F';
