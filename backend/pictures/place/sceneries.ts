export type Place = 'bridge' | 'evening' | 'dunes' | 'hills';

export type Scenery = {
  sky: [string, string, string];
  sun: [color: string, opacity: number];
  ground: [string, string];
  /** Silhouettes on a plane 165 wide, from the horizon upwards: from far to near. */
  silhouettes: [color: string, path: string][];
  windows?: [x: number, y: number][];
};

const tower =
  'M48.6 8V80H50.9V8ZM58.4 8V80H60.7V8ZM50 71.6V74H59V71.6ZM50 51.6V54H59V51.6ZM50 29.6V32H59V29.6Z';
const cables =
  'M59 79C70 52 104 27 168 15V13.4C104 25.4 69 50.4 59 76.6ZM50 79C40 52 20 34 -4 24V22.4C20 32.4 41 50.4 50 76.6Z';
const hangers = [
  [9.9, 31],
  [22.5, 40],
  [33.6, 51],
  [42.9, 64],
  [68.4, 63],
  [75.3, 55],
  [83.7, 48],
  [93.7, 41],
  [105.2, 35],
  [118.3, 29],
  [133.1, 23],
]
  .map(([x, height]) => `M${x} 9V${height}H${x + 0.5}V9Z`)
  .join('');

/** Houses as left edge, right edge and height. */
const block = (houses: [number, number, number][]) =>
  houses.map(([left, right, height]) => `M${left} 0H${right}V${height}H${left}Z`).join('');

export const sceneries: Record<Place, Scenery> = {
  bridge: {
    sky: ['#0A9CC6', '#8FD9EC', '#E4F6FA'],
    sun: ['#FFFFFF', 0.5],
    ground: ['#CFE9F0', '#A9D3DF'],
    silhouettes: [
      ['#6FC3DB', 'M0 0V17C24 27 40 12 66 12 96 12 108 27 134 26 148 25 158 23 165 21V0Z'],
      ['#3DA3C2', `M0 0V9.5H165V0Z${tower}`],
      ['#3DA3C2', cables],
      ['#3DA3C2', hangers],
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
