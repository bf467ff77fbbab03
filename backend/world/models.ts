/*
 * Holds the catalog of car models as a table and turns it into `models` once, when the module
 * loads. The helpers `trim` and `shape` name the positional values of a row, and the last mapping
 * adds the identifiers that follow from a row's place and names. Rows share the paint, interior
 * and text objects, so these must not be changed in place. The order of rows, paints and trims
 * carries meaning, as noted at each.
 */
import type { CarPicture } from '../pictures/drawCar.ts';
import { paints, type Paint } from './paints.ts';
import type { Text } from './texts.ts';

/** A body, stretched to the model's own size in centimetres, on its wheels. */
type Shape = Omit<CarPicture, 'paint' | 'view'>;

export type Trim = {
  /** What calls send as `engine`. */
  id: string;
  /**
   * Has to be unique within its model, since the id is made from it.
   */
  name: string;
  litres: string;
  power: number;
  fuel: 'gas_95' | 'diesel';
  transmission: Text;
  drivetrain: Text;
  interior: Interior;
  seats: number;
  /** Roubles a month for the longest plan with the fewest kilometres. */
  price: number;
};

/**
 * `interiorPicture` cuts off the first character of `hex`, so it has to start with '#': '#24272B'
 * leads to /interiors/24272B.png.
 */
type Interior = { trim: 'Leather' | 'Velour'; name: string; hex: string };

export type Model = {
  /** The name is the identifier too: calls send either. */
  name: string;
  id: number;
  shape: Shape;
  /**
   * The first is the default of `carPicture`, so the list must not be empty.
   */
  paints: Paint[];
  /**
   * `dailyTerms` prices every car of the model by the first trim, so reordering changes daily
   * prices. For Dorna, 32 900 × 3 / 30 is 3290, rounded to 3300 for a rent of one or two days.
   */
  trims: Trim[];
  /** How the monthly tariffs offer it; every car of a model that is only rented out is on the road. */
  supply: 'stock' | 'preorder' | 'rented' | 'none';
};

const automatic: Text = { ru: 'Автомат', en: 'Automatic' };
const manual: Text = { ru: 'Механика', en: 'Manual' };
const front: Text = { ru: 'Передний', en: 'Front-wheel' };
const all: Text = { ru: 'Полный', en: 'All-wheel' };

const velour: Interior = { trim: 'Velour', name: 'Black Velour', hex: '#24272B' };
const black: Interior = { trim: 'Leather', name: 'Abyss Black', hex: '#17191C' };
const cognac: Interior = { trim: 'Leather', name: 'Cognac Brown', hex: '#8A4B2A' };
const beige: Interior = { trim: 'Leather', name: 'Dark Beige Espresso', hex: '#B79E7F' };

/**
 * Litres are text because they may carry a word, as in '1.6 Turbo'. The fuel comes last so that
 * petrol engines can leave it out.
 */
type Engine = [litres: string, power: number, transmission: Text, drivetrain: Text, fuel?: Trim['fuel']];

/**
 * Leaves out the id, which needs the name of the model and is added when `models` is built.
 */
const trim = (
  name: string,
  price: number,
  [litres, power, transmission, drivetrain, fuel = 'gas_95']: Engine,
  interior: Interior,
  seats = 5,
) => ({ name, price, litres, power, transmission, drivetrain, fuel, interior, seats });

/**
 * The three sizes are plain numbers, so the type check does not notice two of them swapped.
 */
const shape = (
  body: Shape['body'],
  length: number,
  height: number,
  axleDistance: number,
  wheel: Shape['wheel'],
): Shape => ({ body, length, height, axleDistance, wheel });

/**
 * `black` becomes `dark` here because that name already belongs to an interior.
 */
const { white, silver, grey, black: dark, blue, lagoon, navy, sea, red, burgundy, olive } = paints;
const { sand, brown, yellow, orange } = paints;

type Row = [
  name: string,
  supply: Model['supply'],
  shape: Shape,
  paints: Paint[],
  trims: ReturnType<typeof trim>[],
];

/**
 * Ids follow the position: a row put in the middle shifts the id of each model after it. New rows
 * at the end leave the others alone.
 */
const rows: Row[] = [
  [
    'Dorna',
    'stock',
    shape('hatchback', 406, 148, 252, 1),
    [blue, white, red],
    [
      trim('Start', 32_900, ['1.4', 100, manual, front], velour),
      trim('Comfort', 36_400, ['1.6', 123, automatic, front], velour),
      trim('Comfort Plus', 39_200, ['1.6', 123, automatic, front], black),
    ],
  ],
  [
    'Marisol',
    'stock',
    shape('crossover', 418, 160, 258, 2),
    [lagoon, orange, sand],
    [
      trim('Comfort', 39_800, ['1.6', 123, automatic, front], velour),
      trim('Lifestyle', 44_600, ['2.0', 149, automatic, all], black),
    ],
  ],
  [
    'Harlow',
    'stock',
    shape('crossover', 436, 164, 268, 3),
    [white, sea, olive],
    [
      trim('Comfort', 45_900, ['2.0', 150, automatic, front], velour),
      trim('Lifestyle', 50_700, ['2.0', 150, automatic, all], black),
      trim('Prestige', 56_300, ['1.6 Turbo', 180, automatic, all], cognac),
    ],
  ],
  [
    'Harlow Special',
    'stock',
    shape('crossover', 436, 164, 268, 2),
    [dark, yellow],
    [trim('Special', 49_900, ['1.6 Turbo', 180, automatic, all], black)],
  ],
  [
    'Pelion',
    'preorder',
    shape('suv', 464, 174, 280, 1),
    [white, navy, brown],
    [
      trim('Lifestyle', 54_300, ['2.5', 190, automatic, all], black),
      trim('Prestige', 63_800, ['2.2', 200, automatic, all, 'diesel'], cognac, 7),
    ],
  ],
  [
    'Ortiva',
    'rented',
    shape('sedan', 458, 144, 276, 2),
    [red, white, grey],
    [
      trim('Comfort', 41_500, ['2.0', 150, automatic, front], velour),
      trim('Prestige', 49_400, ['2.5', 194, automatic, front], beige),
    ],
  ],
  [
    'Vanto',
    'stock',
    shape('minivan', 505, 179, 318, 3),
    [silver, navy, dark],
    [
      trim('Family', 68_700, ['2.2', 177, automatic, front, 'diesel'], black, 8),
      trim('Business', 79_500, ['2.2', 177, automatic, all, 'diesel'], beige, 7),
    ],
  ],
  [
    'LYRAND',
    'preorder',
    shape('suv', 472, 178, 288, 3),
    [dark, burgundy],
    [trim('High-Tech', 96_400, ['3.5', 249, automatic, all], beige, 7)],
  ],
  [
    'Orsival',
    'none',
    shape('sedan', 466, 146, 282, 3),
    [dark, burgundy, silver],
    [trim('Executive', 88_200, ['2.5 Turbo', 249, automatic, all], cognac)],
  ],
];

/**
 * Ids run from 11 for Dorna to 19 for Orsival. A trim's id joins both names, so 'Dorna' with
 * 'Comfort Plus' becomes dorna_comfort_plus.
 */
export const models: Model[] = rows.map(([name, supply, ownShape, ownPaints, trims], index) => ({
  name,
  id: 11 + index,
  supply,
  shape: ownShape,
  paints: ownPaints,
  trims: trims.map((own) => ({ ...own, id: `${name} ${own.name}`.toLowerCase().replaceAll(' ', '_') })),
}));

/**
 * Matches the exact spelling, capitals included, and gives undefined for an unknown name: 'Lyrand'
 * does not find 'LYRAND'.
 */
export const modelOf = (name: string) => models.find((model) => model.name === name);
