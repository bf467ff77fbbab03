/*
 * Composes a car in front of a scenery, for tariff cards and for the home page. Both exported
 * functions choose a composition, let drawScene turn it into SVG, and hand the result to
 * writePicture with the definitions that were filled meanwhile. Sceneries are kept in a plane of
 * their own, 165 wide with y upwards from the horizon, and drawScene fits that plane to the
 * picture's width and horizon.
 */
import type { Measures } from './car/createCar.ts';
import { createCar } from './car/createCar.ts';
import { createDefinitions, type Definitions } from './car/createDefinitions.ts';
import { createPaint } from './car/createPaint.ts';
import { drawThreeQuarterView } from './car/drawThreeQuarterView.ts';
import type { Wheel } from './car/drawWheel.ts';
import { writePicture } from './writePicture.ts';

export type Place = 'bridge' | 'evening' | 'dunes' | 'hills';

type Scenery = {
  /**
   * The colours at the top, at 0.6 of the way down and at the horizon.
   */
  sky: [string, string, string];
  sun: [color: string, opacity: number];
  /**
   * The colours at the horizon and at the picture's lower edge.
   */
  ground: [string, string];
  /** Silhouettes on a plane 165 wide, from the horizon upwards: from far to near. */
  silhouettes: [color: string, path: string][];
  /** Lit windows, as corners of rectangles. */
  windows?: [x: number, y: number][];
};

type Parked = Measures & { paint: string; wheel: Wheel };

/**
 * `as const` keeps the body a literal, which a plain string type would lose once the object is
 * spread into a Parked.
 */
const hatchback = { body: 'hatchback', length: 399, axleDistance: 252, height: 149.5 } as const;
const sedan = { body: 'sedan', length: 460, axleDistance: 276, height: 145 } as const;
const crossover = { body: 'crossover', length: 423, axleDistance: 264, height: 161.5 } as const;
const suv = { body: 'suv', length: 452, axleDistance: 280, height: 175.5 } as const;

/** Houses as left edge, right edge and height. */
const block = (houses: [number, number, number][]) =>
  houses.map(([left, right, height]) => `M${left} 0H${right}V${height}H${left}Z`).join('');

/**
 * Within a scenery, later silhouettes cover earlier ones. The two rows of evening houses interlock
 * instead of overlapping: a far house ends at 35.8 and a near one begins at 36.4. Moving one
 * therefore means moving its neighbours, and the windows that lie on it.
 */
const sceneries: Record<Place, Scenery> = {
  bridge: {
    sky: ['#0A9CC6', '#8FD9EC', '#E4F6FA'],
    sun: ['#FFFFFF', 0.5],
    ground: ['#CFE9F0', '#A9D3DF'],
    silhouettes: [
      ['#6FC3DB', 'M0 0V17C24 27 40 12 66 12 96 12 108 27 134 26 148 25 158 23 165 21V0Z'],
      [
        '#3DA3C2',
        'M0 0V9.5H165V0ZM48.6 8V80H50.9V8ZM58.4 8V80H60.7V8ZM50 74V71.6H59V74ZM50 54V51.6H59V54ZM50 32V29.6H59V32ZM-12 12C18 18 38 40 49.5 79L50.5 79C39 38 18 16 -12 10.4ZM59 79C71 42 98 16 165 13.6V12C97 14 69 40 58.4 78ZM20 9V24H20.6V9ZM28 9V32H28.6V9ZM36 9V44H36.6V9ZM42 9V57H42.6V9ZM67 9V57H67.6V9ZM74 9V44H74.6V9ZM82 9V34H82.6V9ZM91 9V26H91.6V9ZM101 9V21H101.6V9ZM112 9V18H112.6V9ZM124 9V16H124.6V9Z',
      ],
    ],
  },
  evening: {
    sky: ['#0B2447', '#2F5688', '#E9A98A'],
    sun: ['#FFD9B8', 0.85],
    ground: ['#3A5478', '#20365A'],
    silhouettes: [
      [
        '#4A6A97',
        block([
          [11.5, 24, 44],
          [24.7, 35.8, 26],
          [51.1, 64, 20],
          [90.9, 104.9, 34],
          [105.8, 116.3, 24],
          [132.5, 144.6, 28],
          [145.5, 156, 46],
        ]),
      ],
      [
        '#3A5A87',
        block([
          [0, 10.8, 30],
          [36.4, 50.5, 36],
          [64.8, 78.5, 30],
          [79.3, 89.9, 52],
          [117.4, 131.5, 40],
          [157, 165, 30],
        ]),
      ],
      ['#1E3C66', 'M0 0H165V6H0Z'],
    ],
    windows: [
      [3, 22],
      [14.5, 27],
      [18, 21],
      [31, 15],
      [39, 31],
      [42.5, 25],
      [54, 15],
      [68, 23],
      [82.5, 35],
      [85.8, 41],
      [94, 29],
      [109, 19],
      [120.5, 23],
      [123.8, 17],
      [138.5, 17],
      [148.5, 41],
      [151.8, 35],
      [160, 25],
    ],
  },
  dunes: {
    sky: ['#F2B58C', '#F9D9BD', '#FFF3E6'],
    sun: ['#FFFFFF', 0.75],
    ground: ['#F3DCC6', '#DDBB9B'],
    silhouettes: [
      ['#EFC5A2', 'M0 0V30C30 44 58 24 92 24 116 24 126 34 150 34 158 34 162 31 165 26.5V0Z'],
      ['#DDA27C', 'M0 0V8C40 8 70 20 104 17 128 15 148 13 165 10V0Z'],
    ],
  },
  hills: {
    sky: ['#63B8A0', '#BFE5D6', '#F3FBF5'],
    sun: ['#FFFFFF', 0.7],
    ground: ['#CFE6D2', '#9DC7A4'],
    silhouettes: [
      ['#9BD1BC', 'M0 0V24C24 38 50 40 76 26 92 17 108 18 122 26 136 35 152 37 165 33.4V0Z'],
      ['#5BA98E', 'M0 0V16C30 22 62 8 96 8 124 8 140 6 156 7.5 160 8 163 9.5 165 11V0Z'],
      [
        '#3F8170',
        'M142.2 41.5L135.7 6H148.7ZM153.8 29.6L147.2 6H160.4ZM22 46L14.5 10H29.5ZM36 34L30 8H42ZM84 30L78 6H90Z',
      ],
    ],
  },
};

/**
 * In points of the finished picture with y downwards, unlike the silhouettes, whose y grows
 * upwards.
 */
type Composition = {
  width: number;
  height: number;
  /** How high the sky is, and the sun in it. */
  horizon: number;
  sun: { x: number; y: number; radius: number };
  /** The car's scale, its nose from the left and the ground under its front wheel. */
  car: { scale: number; nose: number; ground: number };
};

/**
 * Works back to front: sky, sun, silhouettes, windows, ground, car. The order is all that hides
 * one behind the other.
 */
function drawScene(scenery: Scenery, parked: Parked, composition: Composition, definitions: Definitions) {
  const { width, height, horizon, sun, car } = composition;
  const [sky, ground] = [scenery.sky, scenery.ground];
  // Width and height of the silhouettes are fitted separately. A card 165 wide has a stretch of 1;
  // the banner has 375 / 165 = 2.27, so its houses become broader, not taller.
  const stretch = width / 165;
  // 126.5 is about 0.62 * 204, the horizon of a card without a foot, where heights stay as they
  // are written. In the banner it is 118.5 / 126.5 = 0.94. The matrix takes it negative to turn
  // the plane's y upwards. Windows are placed by hand with the same two factors, outside the
  // matrix, so that they stay 2 by 3 points: the one at 3, 22 begins at 6.8, 97.9 in the banner.
  const rise = horizon / 126.5;
  // The view has its own origin. Its `nose` and `ground` are scaled and subtracted in the last
  // group, so that these two points land exactly where the composition wants them, whatever the
  // car's length.
  const view = drawThreeQuarterView(createCar(parked), createPaint(parked.paint), parked.wheel, definitions);

  return [
    `<path d="M0 0H${width}V${horizon}H0Z" fill="${definitions.linear([0, 0], [0, horizon], [
      [0, sky[0]],
      [0.6, sky[1]],
      [1, sky[2]],
    ])}"/>`,
    `<circle cx="${sun.x}" cy="${sun.y}" r="${sun.radius}" fill="${scenery.sun[0]}" fill-opacity="${scenery.sun[1]}"/>`,
    `<g transform="matrix(${stretch} 0 0 ${-rise} 0 ${horizon})">`,
    ...scenery.silhouettes.map(([color, path]) => `<path d="${path}" fill="${color}"/>`),
    '</g>',
    ...(scenery.windows ?? []).map(
      ([x, y]) =>
        `<path d="M${(x * stretch).toFixed(1)} ${(horizon - y * rise).toFixed(1)}h2v3h-2z" fill="#DFC3A6"/>`,
    ),
    `<path d="M0 ${horizon}H${width}V${height}H0Z" fill="${definitions.linear([0, horizon], [0, height], [
      [0, ground[0]],
      [1, ground[1]],
    ])}"/>`,
    `<g transform="translate(${car.nose - view.nose * car.scale} ${car.ground - view.ground * car.scale}) scale(${car.scale})">${view.content}</g>`,
  ].join('');
}

/**
 * As wide as the silhouettes' plane, so cards show them without stretching.
 */
const WIDTH = 165;
const HEIGHT = 204;

const cars: Record<Place, Parked> = {
  bridge: { ...crossover, paint: '#F3F5F6', wheel: 1 },
  evening: { ...sedan, paint: '#C0382E', wheel: 2 },
  dunes: { ...hatchback, paint: '#1F6DB8', wheel: 1 },
  hills: { ...suv, paint: '#2F3C47', wheel: 3 },
};

/** A tariff's picture; `foot` is the height of what the card lays over its lower edge. */
export function drawPlace(place: Place, foot = 0) {
  const definitions = createDefinitions();
  // Only the layout shrinks, not the picture: with a foot of 26 the horizon moves from 126.5 to
  // 110.4 and the front wheel from 179.5 to 156.6, while the ground still runs down to 204.
  const height = HEIGHT - foot;
  const composition: Composition = {
    width: WIDTH,
    height: HEIGHT,
    horizon: 0.62 * height,
    sun: { x: 116, y: 0.347 * height, radius: 28 },
    car: { scale: 0.56, nose: WIDTH - 9, ground: 0.88 * height },
  };
  // Has to come before writePicture, because drawing the scene is what fills the definitions.
  const scene = drawScene(sceneries[place], cars[place], composition, definitions);
  return writePicture({ left: 0, top: 0, width: WIDTH, height: HEIGHT }, definitions, scene);
}

/** The picture over the home page: an evening street, with room for a title under the car. */
export function drawHomeBanner() {
  const definitions = createDefinitions();
  const [width, height, horizon] = [375, 212, 118.5];
  // The front wheel stands at 140.8 of 212, which leaves about 71 points below it for the title.
  // The nose ends 16.3 points from the right edge.
  const composition: Composition = {
    width,
    height,
    horizon,
    sun: { x: 263.5, y: 64.5, radius: 41 },
    car: { scale: 0.51, nose: 358.7, ground: 140.8 },
  };
  const car: Parked = { ...crossover, paint: '#10A3C8', wheel: 1 };
  const scene = drawScene(sceneries.evening, car, composition, definitions);
  const shade = definitions.linear([0, horizon], [0, height], [
    [0, '#0B2447', 0],
    [1, '#0B2447', 0.85],
  ]);
  return writePicture({ left: 0, top: 0, width, height }, definitions, scene);
}
