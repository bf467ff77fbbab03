import type { ReactNode } from 'react';
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';

type DocumentPictureProps = {
  /** What has become of the document. */
  mark: keyof typeof marks;
};

/** A driver's license with a mark at its corner. Fills the square it stands in. */
export const DocumentPicture = ({ mark }: DocumentPictureProps) => (
  <Svg width="100%" height="100%" viewBox="0 0 240 240">
    <Circle cx={120} cy={120} r={100} fill="#E9FBFF" />
    <G transform="rotate(-7 120 118)">
      <Rect x={41} y={71} width={164} height={104} rx={12} fill={DARK_BLUE} opacity={0.1} />
      <Rect x={38} y={66} width={164} height={104} rx={12} fill="#FFFFFF" />
      <Path d="M38 78A12 12 0 0 1 50 66H190A12 12 0 0 1 202 78V88H38Z" fill={BLUE} />
      <Rect x={50} y={74} width={62} height={6} rx={3} fill="#FFFFFF" />
      <Portrait />
      {[102, 116, 130, 144].map((y, row) => (
        <Rect key={y} x={108} y={y} width={[72, 54, 80, 38][row]} height={6} rx={3} fill="#C2EAF2" />
      ))}
    </G>
    <G transform="translate(189 171)">
      <Path d={mark === 'retaken' ? CAMERA : DISC} fill={DARK_BLUE} opacity={0.1} />
    </G>
    <G transform="translate(186 166)">{marks[mark]}</G>
  </Svg>
);

const DARK_BLUE = '#002C5F';
const BLUE = '#00AAD2';
const WARM = '#F7B546';

const DISC = 'M-30 0A30 30 0 0 0 30 0A30 30 0 0 0 -30 0Z';
const CAMERA =
  'M-22 -12H-11L-6 -19H6L11 -12H22A6 6 0 0 1 28 -6V16A6 6 0 0 1 22 22H-22A6 6 0 0 1 -28 16V-6A6 6 0 0 1 -22 -12Z';

const Portrait = () => (
  <>
    <Rect x={50} y={98} width={46} height={58} rx={5} fill="#D7F5FC" />
    <Path d="M52 156C52 143 61 137 73 137C85 137 94 143 94 156Z" fill={DARK_BLUE} />
    <Path d="M67 128H79V138C79 142 67 142 67 138Z" fill="#DE9471" />
    <Circle cx={73} cy={120} r={11.5} fill="#F2B08C" />
    <Path
      d="M61 120C59 106 66 104 74 104C83 104 88 109 85 120C83 114 79 112 74 113C68 114 63 114 61 120Z"
      fill={DARK_BLUE}
    />
  </>
);

const Badge = ({ fill, sign }: { fill: string; sign: string }) => (
  <>
    <Circle r={30} fill={fill} />
    <Path
      d={sign}
      stroke="#FFFFFF"
      strokeWidth={6}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    />
  </>
);

const marks = {
  passed: <Badge fill={WARM} sign="M-13 1L-4 10L13 -9" />,
  refused: <Badge fill={DARK_BLUE} sign="M-10 -10L10 10M10 -10L-10 10" />,
  retaken: (
    <>
      <Path d={CAMERA} fill={DARK_BLUE} />
      <Circle cy={5} r={12} fill="#FFFFFF" />
      <Circle cy={5} r={7.5} fill={WARM} />
    </>
  ),
  checked: (
    <>
      <Rect x={-5} y={-40} width={10} height={12} rx={2} fill={DARK_BLUE} />
      <Circle r={31} fill={DARK_BLUE} />
      <Circle r={23} fill="#FFFFFF" />
      <Path d="M0 0V-18A18 18 0 0 1 18 0Z" fill={WARM} />
      <Path d="M0 0V-15" stroke={DARK_BLUE} strokeWidth={4} strokeLinecap="round" />
    </>
  ),
  tooYoung: (
    <>
      <Circle r={31} fill={DARK_BLUE} />
      <Circle r={25} fill="#FFFFFF" />
      <Path
        d="M-15 -5C-14 -13 -3 -12 -4 -5C-5 0 -11 4 -15 9H-4M15 -10H5L4 -1C10 -4 16 -1 15 4C14 10 6 11 3 7"
        stroke={DARK_BLUE}
        strokeWidth={4}
        strokeLinecap="round"
        strokeLinejoin="round"
        fill="none"
      />
    </>
  ),
} satisfies Record<string, ReactNode>;
