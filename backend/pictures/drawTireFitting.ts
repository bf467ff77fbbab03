/*
 * Draws two workshop scenes round the same suv: one on a lift and one whose front wheel is being
 * changed. Both lay a workshop down first, then place the side view by a translate and a scale,
 * and put tools, wheels or people over it. Small helpers return SVG strings, so the order in each
 * list decides what covers what.
 */
import { createCar } from './car/createCar.ts';
import { createPaint } from './car/createPaint.ts';
import { drawSideView } from './car/drawSideView.ts';
import { createDefinitions } from './drawing/createDefinitions.ts';
import { fill, line } from './drawing/marks.ts';
import { writePicture } from './drawing/writePicture.ts';

const WIDTH = 343;
const WHITE = '#FFFFFF';
const BLUE = '#00AAD2';
const DARK_BLUE = '#002C5F';

/**
 * Shared by both pictures, which differ in paint and scale. The wheel change relies on its axle
 * distance of 280.
 */
const suv = createCar({ body: 'suv', length: 452, axleDistance: 280, height: 175.5 });
const CAR_SCALE = 0.4;

const box = (x: number, y: number, width: number, height: number, radius: number, color: string) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${color}"/>`;

const disc = (x: number, y: number, radius: number, color: string) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${color}"/>`;

/** A workshop with a gate behind and a floor that begins at this height. */
const drawWorkshop = (height: number, floor: number) =>
  [
    box(0, 0, WIDTH, height, 0, '#E9FBFF'),
    box(30, 20, WIDTH - 60, floor - 44, 4, '#F5FDFF'),
    ...Array.from({ length: 4 }, (_, row) =>
      box(30, 20 + ((row + 1) * (floor - 44)) / 5, WIDTH - 60, 1.5, 0, '#D6F6FD'),
    ),
    box(0, floor, WIDTH, height - floor, 0, '#C2EAF2'),
  ].join('');

/** A wheel that stands by itself, seen from the side. */
const drawWheel = (x: number, y: number, radius: number) =>
  [
    disc(x, y, radius, '#15181B'),
    disc(x, y, radius * 0.7, '#F3F5F6'),
    ...Array.from(
      { length: 5 },
      (_, arm) =>
        `<path d="M${-radius * 0.1} ${-radius * 0.18}L${-radius * 0.26} ${-radius * 0.6}H${radius * 0.26}L${radius * 0.1} ${-radius * 0.18}Z" fill="#5E5E69" transform="translate(${x} ${y}) rotate(${arm * 72 + 36})"/>`,
    ),
    disc(x, y, radius * 0.16, '#39414A'),
  ].join('');

/** Tires lying on one another; `y` is the floor. */
const drawStack = (x: number, y: number, width: number, tireHeight: number, count: number) =>
  Array.from({ length: count }, (_, place) => {
    // Counted up from the floor, so place 0 is the lowest tire. In the lift picture the tops are
    // at 138, 127, 116 and 105.
    const top = y - (place + 1) * tireHeight;
    // Six marks from 14% to 86% of the width: the last begins at 0.14 + 5 * 0.136 = 0.82 and is
    // 0.04 wide, so both margins are equal.
    const treads = Array.from({ length: 6 }, (__, tread) =>
      box(
        x + width * (0.14 + tread * 0.136),
        top + tireHeight * 0.28,
        width * 0.04,
        tireHeight * 0.4,
        1,
        '#4A5157',
      ),
    );
    // One point less than the step between tires, which leaves a gap to the tire below.
    return box(x, top, width, tireHeight - 1, tireHeight * 0.32, '#1C2226') + treads.join('');
  }).join('');

/** A car on a lift, its new tires beside it. */
export function drawLift() {
  const definitions = createDefinitions();
  // Heights from the picture's top. The scissors and the car are both placed from `platform`, so
  // they move together when it changes.
  const [height, floor, platform] = [170, 148, 104];
  const view = drawSideView(suv, createPaint('#C8692F'), 3, definitions);
  // Centres the view's frame, not its origin. A frame 500 wide that begins at -20 would give (343
  // - 200) / 2 + 8 = 79.5.
  const left = (WIDTH - view.frame.width * CAR_SCALE) / 2 - view.frame.left * CAR_SCALE;
  return writePicture(
    { left: 0, top: 0, width: WIDTH, height },
    definitions,
    [
      drawWorkshop(height, floor),
      fill(`M112 ${platform + 6}H126L234 ${floor - 4}H220Z`, BLUE),
      fill(`M231 ${platform + 6}H217L109 ${floor - 4}H123Z`, '#0092B8'),
      disc(171.5, (platform + floor + 2) / 2, 4, WHITE),
      box(100, floor - 6, 143, 7, 3, DARK_BLUE),
      box(70, platform, 203, 7, 3, DARK_BLUE),
      `<g transform="translate(${left} ${platform}) scale(${CAR_SCALE})">${view.content}</g>`,
      drawWheel(42, floor - 17, 18),
      drawStack(282, floor + 1, 44, 11, 4),
    ].join(''),
  );
}

/** From the front axle, in centimetres: x to the nose, y downwards. */
const MECHANIC = [
  { path: 'M150 -50L118 -12H172', width: 24, color: DARK_BLUE },
  { path: 'M148 -52L104 -54V-10H92', width: 22, color: '#2F5688' },
  { path: 'M148 -56L138 -98', width: 40, color: BLUE },
  { path: 'M136 -104L112 -82L94 -66', width: 14, color: '#0092B8' },
  { path: 'M95 -67L90 -63', width: 13, color: '#F2B08C' },
  { path: 'M134 -118V-128', width: 14, color: '#DE9471' },
  { path: 'M130 -139V-140', width: 32, color: '#F2B08C' },
];
/**
 * Belongs to the mechanic's plane as well, and is drawn after him so that it covers the top of his
 * head.
 */
const CAP = 'M112 -143C112 -162 148 -163 148 -142L102 -140C101 -144 106 -145 112 -143Z';

/** A mechanic puts a new wheel on a car. */
export function drawWheelChange() {
  const definitions = createDefinitions();
  // `axle` is where the front axle stands from the left. The car's group begins at 212 - 280 * 0.6
  // = 44, so its x of 280 falls on 212, where the mechanic's group has its zero. The workshop's
  // floor begins 12 points higher than the car's feet, so the car stands on it and not at its
  // edge.
  const [height, floor, axle, scale] = [200, 176, 212, 0.6];
  const view = drawSideView(suv, createPaint('#10A3C8'), 3, definitions);
  // In centimetres, like everything inside the two scaled groups. The hub lies this far above the
  // ground, and the loose wheel has the same size.
  const radius = 38.5;
  // A little wider than the wheel. The even-odd clip leaves this circle out of the car, and a dark
  // disc of the same radius fills its upper part, down to 28 above the ground.
  const hole = radius + 3.6;
  // Shared by the dark disc and both hub circles, which keeps them concentric.
  const hub = `cx="280" cy="${-radius}"`;
  return writePicture(
    { left: 0, top: 0, width: WIDTH, height },
    definitions,
    [
      drawWorkshop(height, floor - 12),
      `<clipPath id="withoutWheel"><path clip-rule="evenodd" d="M-200 -300H500V60H-200ZM${280 - hole} ${-radius}a${hole} ${hole} 0 1 0 ${2 * hole} 0a${hole} ${hole} 0 1 0 ${-2 * hole} 0Z"/></clipPath>`,
      `<clipPath id="wheelHouse"><rect x="200" y="-100" width="160" height="72"/></clipPath>`,
      `<g transform="translate(${axle - 280 * scale} ${floor}) scale(${scale})">`,
      '<ellipse cx="280" cy="0" rx="70" ry="9" fill="#0A1420" fill-opacity=".28"/>',
      `<g clip-path="url(#withoutWheel)">${view.content}</g>`,
      `<circle ${hub} r="${hole}" fill="#0A0D10" clip-path="url(#wheelHouse)"/>`,
      `<circle ${hub} r="19" fill="#8D959B"/><circle ${hub} r="8" fill="#39414A"/>`,
      `<path d="M206 0L216 -26H232L242 0Z" fill="${DARK_BLUE}"/>`,
      '</g>',
      `<g transform="translate(${axle} ${floor}) scale(${scale})" stroke-linecap="round" stroke-linejoin="round">`,
      drawWheel(58, 4 - radius, radius),
      ...MECHANIC.map(({ path, width, color }) => line(path, width, color)),
      fill(CAP, '#F7B546'),
      '</g>',
    ].join(''),
  );
}
