/*
 * Draws a tilted hourglass on a 240 by 240 canvas that scales to its container. Later shapes cover
 * earlier ones, so the order counts: disc, shadow, glass, sand, highlight, caps. The shadow
 * repeats the outline and caps, moved by 3 and 5.
 */
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';

/** Sand runs while the customer waits. Fills the square it stands in. */
export const Hourglass = () => (
  <Svg width="100%" height="100%" viewBox="0 0 240 240">
    <Circle cx={120} cy={120} r={100} fill="#E9FBFF" />
    <G transform="rotate(-7 120 120)">
      <G transform="translate(3 5)" opacity={0.1}>
        <Path d={GLASS} fill={DARK_BLUE} />
        <Rect x={74} y={42} width={92} height={16} rx={8} fill={DARK_BLUE} />
        <Rect x={74} y={182} width={92} height={16} rx={8} fill={DARK_BLUE} />
      </G>
      <Path d={GLASS} fill="#FFFFFF" />
      <Path d="M91 88H149C146 101 130 108 124 117H116C110 108 94 101 91 88Z" fill="#F7B546" />
      <Rect x={118.5} y={116} width={3} height={52} fill="#F7B546" />
      <Path d="M88 182C90 170 108 160 120 154C132 160 150 170 152 182Z" fill="#F7B546" />
      <Path
        d="M97 66V82C97 88 99 92 102 96"
        stroke="#D7F5FC"
        strokeWidth={5}
        strokeLinecap="round"
        fill="none"
      />
      <Rect x={74} y={42} width={92} height={16} rx={8} fill={DARK_BLUE} />
      <Rect x={74} y={182} width={92} height={16} rx={8} fill={DARK_BLUE} />
      <Rect x={84} y={47} width={40} height={4} rx={2} fill="#00AAD2" />
      <Rect x={84} y={187} width={40} height={4} rx={2} fill="#00AAD2" />
    </G>
  </Svg>
);

/**
 * Declared below the component, which is fine because it is read only on rendering.
 */
const DARK_BLUE = '#002C5F';
/**
 * Shared by glass and shadow. The outline mirrors around x = 120 and narrows to 16 at y = 120,
 * leaving room for the stream of sand, 3 wide.
 */
const GLASS =
  'M84 56H156V78C156 98 132 108 128 120C132 132 156 142 156 162V184H84V162C84 142 108 132 112 120C108 108 84 98 84 78Z';
