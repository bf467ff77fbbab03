/*
 * Draws the car in layers, each covering the one before: mirrors, body, the damaged strip, glass,
 * roof. The roof is no strip but changes its own colour, since the glass would hide anything
 * painted beneath it.
 */
import Svg, { Path, Rect } from 'react-native-svg';

import type { DamagePart } from '@/api/damages';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import { scaleHorizontal } from '@packages/scaling';

/**
 * Without a part nothing is red. The height follows the width at 24 to 29, the ratio of the
 * viewBox, so a width of 58 gives 48.
 */
type DamagePictureProps = { part?: DamagePart; width?: number };

/** The car from above, its nose at the right, with the damaged part in red. */
export const DamagePicture = ({ part, width = 29 }: DamagePictureProps) => (
  <Svg width={scaleHorizontal(width)} height={scaleHorizontal((width * 24) / 29)} viewBox="0 0 58 48">
    <Path d="M37 0H40V4H37ZM37 44H40V48H37Z" fill={MIRRORS} />
    <Rect y={3} width={58} height={42} rx={15} fill={BODY} />
    {part && part !== 'ext_top' && <Path d={strips[part]} fill={APP_COLORS.FIRE_RED_3} />}
    <Rect x={14} y={8} width={29} height={32} rx={8} fill={GLASS} />
    <Rect
      x={20}
      y={12}
      width={17}
      height={24}
      rx={3}
      fill={part === 'ext_top' ? APP_COLORS.FIRE_RED_3 : ROOF}
    />
  </Svg>
);

const BODY = '#C9D3DA';
const MIRRORS = '#8CA0AE';
const GLASS = '#33434F';
const ROOF = '#DFE4EC';

/**
 * Used twice below, for 'hood' and for 'internal'.
 */
const HOOD = 'M42 4H45Q58 6 58 18V30Q58 42 45 44H42Z';
/**
 * Paths in viewBox units. 'ext_top' is missing on purpose, as the component handles it before
 * looking here; any other new part needs its path.
 */
const strips = {
  ext_right: 'M3 38H55Q51 44 43 45H15Q7 44 3 38Z',
  ext_left: 'M3 10H55Q51 4 43 3H15Q7 4 3 10Z',
  hood: HOOD,
  trunk: 'M16 4H13Q0 6 0 18V30Q0 42 13 44H16Z',
  ext_front: 'M50 6Q58 10 58 18V30Q58 38 50 42Z',
  ext_back: 'M8 6Q0 10 0 18V30Q0 38 8 42Z',
  internal: HOOD,
};
