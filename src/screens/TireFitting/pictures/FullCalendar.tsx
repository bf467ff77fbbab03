import Svg, { Path, Rect } from 'react-native-svg';

/** A calendar without a free place. Fills the square it stands in. */
export const FullCalendar = () => (
  <Svg width="100%" height="100%" viewBox="0 0 90 90">
    <Rect x={9} y={15} width={76} height={70} rx={9} fill="#002C5F" opacity={0.1} />
    <Rect x={6} y={11} width={76} height={70} rx={9} fill="#FFFFFF" stroke="#C2EAF2" />
    <Path d="M6 31V20Q6 11 15 11H73Q82 11 82 20V31Z" fill="#00AAD2" />
    <Path d="M24 5V18M64 5V18" stroke="#002C5F" strokeWidth={5} strokeLinecap="round" />
    {[40, 53, 66].map((y) =>
      [15, 32, 49, 66].map((x) => (
        <Rect
          key={`${x} ${y}`}
          x={x}
          y={y}
          width={9}
          height={8}
          rx={2}
          fill={x === 49 && y === 53 ? '#F7B546' : '#7FD4E8'}
        />
      )),
    )}
  </Svg>
);
