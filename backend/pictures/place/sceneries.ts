/**
 * Holds the colours and outlines that drawPlace paints backgrounds from, put together once when
 * the module loads. Shapes are filled paths on a plane whose y grows upwards from the horizon;
 * drawPlace flips and scales them to the picture. Small helpers turn lists of numbers into paths.
 * The evening and night sceneries share one skyline, so a change to its houses or windows shows in
 * both.
 */
export type Place = 'bridge' | 'evening' | 'dunes' | 'hills';

export type Scenery = {
  /**
   * From the top down to the horizon; the middle colour sits at 0.6 of the way.
   */
  sky: [string, string, string];
  sun: [color: string, opacity: number];
  /**
   * From the horizon down to the lower edge.
   */
  ground: [string, string];
  /** Silhouettes on a plane 165 wide, from the horizon upwards: from far to near. */
  silhouettes: [color: string, path: string][];
  /**
   * Upper left corners of the lights, on the same plane as the silhouettes. Left out where nothing
   * is lit.
   */
  windows?: [x: number, y: number][];
};

/**
 * Two legs and three crossbeams. The beams reach into the legs, and all parts run the same way
 * round, as does the deck they are joined with: under SVG's default fill rule, overlaps between
 * opposite directions would become holes.
 */
const tower =
  'M48.6 8V80H50.9V8ZM58.4 8V80H60.7V8ZM50 71.6V74H59V71.6ZM50 51.6V54H59V51.6ZM50 29.6V32H59V29.6Z';
/**
 * Each cable is a thin closed band, out along one curve and back along another, because
 * silhouettes are filled and not stroked. The ends at 168 and -4 lie beyond the plane's edges, so
 * they stay out of the picture.
 */
const cables =
  'M59 79C70 52 104 27 168 15V13.4C104 25.4 69 50.4 59 76.6ZM50 79C40 52 20 34 -4 24V22.4C20 32.4 41 50.4 50 76.6Z';
/**
 * Left edge and top of each bar, half a unit wide: [9.9, 31] becomes M9.9 9V31H10.4V9Z. They start
 * at 9 to overlap the deck, whose top is at 9.5. The tops are set by hand, so they must be changed
 * along with the curves of the cables.
 */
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

/** Houses in two tones over a dark bank, with lights in their windows. */
const city = (pale: string, dim: string, bank: string): Pick<Scenery, 'silhouettes' | 'windows'> => ({
  silhouettes: [
    [
      pale,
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
      dim,
      block([
        [0, 10.8, 30],
        [36.4, 50.5, 36],
        [64.8, 78.5, 30],
        [79.3, 89.9, 52],
        [117.4, 131.5, 40],
        [157, 165, 30],
      ]),
    ],
    [bank, 'M0 0H165V6H0Z'],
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
});

/**
 * The Record type asks for an entry for every Place, so a new name there does not compile until it
 * has a scenery here.
 */
export const sceneries: Record<Place, Scenery> = {
  bridge: {
    sky: ['#91C0CD', '#CFE0E5', '#EFF5F6'],
    sun: ['#FFFFFF', 0.5],
    ground: ['#E6EDEF', '#D7E1E4'],
    silhouettes: [
      ['#C1D4DA', 'M0 0V17C24 27 40 12 66 12 96 12 108 27 134 26 148 25 158 23 165 21V0Z'],
      ['#ACC3CA', `M0 0V9.5H165V0Z${tower}`],
      ['#ACC3CA', cables],
      ['#ACC3CA', hangers],
    ],
  },
  evening: {
    sky: ['#6D8AB2', '#97A7BA', '#E3D4CD'],
    sun: ['#F2E8DF', 0.85],
    ground: ['#9BA5B4', '#8595AE'],
    ...city('#A8B1BE', '#98A6B9', '#8598B3'),
  },
  dunes: {
    sky: ['#E7D8CE', '#F0E8E1', '#F9F4F0'],
    sun: ['#FFFFFF', 0.75],
    ground: ['#EFE9E3', '#E1D9D1'],
    silhouettes: [
      ['#E9DED6', 'M0 0V30C30 44 58 24 92 24 116 24 126 34 150 34 158 34 162 31 165 26.5V0Z'],
      ['#DDCFC6', 'M0 0V8C40 8 70 20 104 17 128 15 148 13 165 10V0Z'],
    ],
  },
  hills: {
    sky: ['#B8CBC6', '#DFE9E5', '#F5F8F6'],
    sun: ['#FFFFFF', 0.7],
    ground: ['#E5EBE6', '#CFD9D1'],
    silhouettes: [
      ['#D0DCD7', 'M0 0V24C24 38 50 40 76 26 92 17 108 18 122 26 136 35 152 37 165 33.4V0Z'],
      ['#B3C5BF', 'M0 0V16C30 22 62 8 96 8 124 8 140 6 156 7.5 160 8 163 9.5 165 11V0Z'],
      [
        '#9DB3AB',
        'M142.2 41.5L135.7 6H148.7ZM153.8 29.6L147.2 6H160.4ZM22 46L14.5 10H29.5ZM36 34L30 8H42ZM84 30L78 6H90Z',
      ],
    ],
  },
};

/** The home banner's: the others are quiet, this one is dark enough for a white title. */
export const night: Scenery = {
  sky: ['#0B2447', '#2F5688', '#E9A98A'],
  sun: ['#FFD9B8', 0.85],
  ground: ['#3A5478', '#0E274A'],
  ...city('#4A6A97', '#3A5A87', '#1E3C66'),
};
