import Svg, { Circle, G, Path, Rect } from 'react-native-svg';

/** A phone that fetches its new version; a required one carries a warning. */
export const UpdatePicture = ({ isRequired }: { isRequired: boolean }) => (
  <Svg width="100%" height="100%" viewBox="0 0 240 240">
    <Circle cx={120} cy={120} r={100} fill="#E9FBFF" />
    <G transform="rotate(-7 120 120)">
      <Rect x={80} y={41} width={90} height={168} rx={14} fill={DARK_BLUE} opacity={0.1} />
      <Rect x={77} y={36} width={90} height={168} rx={14} fill={DARK_BLUE} />
      <Rect x={83} y={42} width={78} height={156} rx={9} fill="#FFFFFF" />
      <Rect x={108} y={48} width={28} height={5} rx={2.5} fill={DARK_BLUE} />
      <Circle cx={124} cy={110} r={28} fill={DARK_BLUE} opacity={0.1} />
      <Circle cx={121} cy={106} r={28} fill={BLUE} />
      <Path d="M117 90H125V107H133L121 121L109 107H117Z" fill="#FFFFFF" />
      <Rect x={95} y={158} width={54} height={8} rx={4} fill="#D5F2FF" />
      <Rect x={95} y={158} width={34} height={8} rx={4} fill={BLUE} />
      <Rect x={107} y={174} width={30} height={5} rx={2.5} fill="#E9FBFF" />
    </G>
    {isRequired && (
      <>
        <Circle cx={168} cy={65} r={20} fill={DARK_BLUE} opacity={0.1} />
        <Circle cx={165} cy={60} r={20} fill="#F7B546" />
        <Path d="M162 48H168L167 63H163Z" fill="#FFFFFF" />
        <Circle cx={165} cy={69} r={2.8} fill="#FFFFFF" />
      </>
    )}
  </Svg>
);

const BLUE = '#00AAD2';
const DARK_BLUE = '#002C5F';
