/*
 * Turns a text table into the list of dealerships once, when the module loads. Each line passes
 * through parseDealership, which splits it into cells and lets parseText separate the Russian from
 * the English. The order of the lines matters beyond this list: ids are counted from it, and
 * makeCars walks the dealerships in the same order to number the cars and stock the shelves.
 */
import type { Text } from './texts.ts';

export type Dealership = {
  /** The code that orders carry as `transport_park`. */
  enum: string;
  /**
   * Counted from the line's place in the table, not written there.
   */
  id: number;
  /**
   * A `name` from the list of cities; an unknown one is not reported, and cityOf would treat it as
   * Moscow.
   */
  city: string;
  name: Text;
  address: Text;
  coordinates: [longitude: number, latitude: number];
  /** What its cars can be had by: some sites only take pre-orders, some have nothing left. */
  supply: 'stock' | 'preorder' | 'none';
};

// The codes that begin with DELIVERY belong to the dealers who bring cars to an address.
const table = `
  MSK_CENTRE       | moscow          | stock    | 37.6287 55.7398 | Центр / Centre               | Пятницкая улица, 27 / 27 Pyatnitskaya Street
  MSK_KHAMOVNIKI   | moscow          | stock    | 37.5795 55.7279 | Хамовники / Khamovniki       | Комсомольский проспект, 28 / 28 Komsomolsky Avenue
  MSK_TVERSKOY     | moscow          | stock    | 37.5902 55.7796 | Тверской / Tverskoy          | Лесная улица, 20 / 20 Lesnaya Street
  MSK_SOKOL        | moscow          | stock    | 37.5151 55.8053 | Сокол / Sokol                | Ленинградский проспект, 71 / 71 Leningradsky Avenue
  MSK_LEFORTOVO    | moscow          | stock    | 37.7102 55.7512 | Лефортово / Lefortovo        | шоссе Энтузиастов, 21 / 21 Entuziastov Highway
  MSK_BASMANNY     | moscow          | preorder | 37.6906 55.7762 | Басманный / Basmanny         | Бакунинская улица, 69 / 69 Bakuninskaya Street
  MSK_KUNTSEVO     | moscow          | none     | 37.4079 55.7648 | Кунцево / Kuntsevo           | Рублёвское шоссе, 62 / 62 Rublyovskoye Highway
  DELIVERY_1       | moscow          | stock    | 37.6034 55.6147 | Варшавка / Varshavka         | Варшавское шоссе, 132 / 132 Varshavskoye Highway
  SPB_PETROGRADSKY | st_petersburg   | stock    | 30.3028 59.9607 | Петроградский / Petrogradsky | Большой проспект П. С., 48 / 48 Bolshoy Avenue P. S.
  SPB_MOSKOVSKY    | st_petersburg   | preorder | 30.3214 59.8692 | Московский / Moskovsky       | Московский проспект, 165 / 165 Moskovsky Avenue
  DELIVERY_2       | st_petersburg   | stock    | 30.3222 60.0346 | Выборгский / Vyborgsky       | проспект Энгельса, 132 / 132 Engelsa Avenue
  KZN_CENTRE       | kazan           | stock    | 49.1209 55.8274 | Казань / Kazan               | проспект Ямашева, 76 / 76 Yamasheva Avenue
  DELIVERY_3       | kazan           | stock    | 49.2106 55.7611 | Победа / Pobeda              | проспект Победы, 194 / 194 Pobedy Avenue
  NNV_CENTRE       | nizhny_novgorod | stock    | 43.9836 56.2749 | Нижний / Nizhny              | проспект Гагарина, 99 / 99 Gagarina Avenue
  SMR_CENTRE       | samara          | stock    | 50.1949 53.2336 | Самара / Samara              | Московское шоссе, 163 / 163 Moskovskoye Highway
  EKB_CENTRE       | ekaterinburg    | stock    | 60.6441 56.8422 | Урал / Ural                  | улица Малышева, 122 / 122 Malysheva Street
  DELIVERY_4       | ekaterinburg    | stock    | 60.6668 56.8137 | Исеть / Iset                 | Сибирский тракт, 26 / 26 Sibirsky Trakt
  NSK_CENTRE       | novo_sibirsk    | stock    | 82.9107 55.0707 | Сибирь / Siberia             | Красный проспект, 218 / 218 Krasny Avenue
  DELIVERY_5_NORTH | krasnodar       | stock    | 38.9953 45.0871 | Кубань Север / Kuban North   | Ростовское шоссе, 14 / 14 Rostovskoye Highway
  DELIVERY_5_SOUTH | krasnodar       | stock    | 38.9546 45.0502 | Кубань Юг / Kuban South      | улица Тургенева, 135 / 135 Turgeneva Street
  RND_CENTRE       | rostov_on_don   | stock    | 39.7869 47.2562 | Дон / Don                    | проспект Шолохова, 253 / 253 Sholokhova Avenue
  SCH_CENTRE       | sochi           | stock    | 39.7312 43.6104 | Сочи / Sochi                 | улица Донская, 28 / 28 Donskaya Street
  KGD_CENTRE       | kaliningrad     | stock    | 20.5534 54.7069 | Балтика / Baltika            | Московский проспект, 186 / 186 Moskovsky Avenue
  UFA_CENTRE       | ufa             | stock    | 56.0233 54.7762 | Уфа / Ufa                    | проспект Октября, 107 / 107 Oktyabrya Avenue
  CHL_CENTRE       | chelyabinsk     | stock    | 61.4304 55.1606 | Челябинск / Chelyabinsk      | проспект Ленина, 26 / 26 Lenina Avenue
  KRS_CENTRE       | krasnoyarsk     | stock    | 92.9249 56.0617 | Енисей / Yenisei             | улица 9 Мая, 75 / 75 9 Maya Street
  PRM_CENTRE       | perm            | stock    | 56.1624 57.9807 | Кама / Kama                  | шоссе Космонавтов, 310 / 310 Kosmonavtov Highway
  VRN_CENTRE       | voronezh        | stock    | 39.1842 51.7097 | Воронеж / Voronezh           | Московский проспект, 114 / 114 Moskovsky Avenue
`;

/**
 * Splits at a slash with a space on both sides, so "Сокол / Sokol" gives both languages. Without
 * that separator `en` would be undefined, and anything after a second one is dropped.
 */
function parseText(pair: string): Text {
  const [ru, en] = pair.split(' / ');
  return { ru, en };
}

/**
 * A new line belongs at the end of the table. Put in the middle, it would shift the ids of the
 * dealerships below it and of their cars.
 */
function parseDealership(line: string, index: number): Dealership {
  // Expects six cells in this order. The padding that aligns the columns is trimmed away, and no
  // cell may contain a bar itself.
  const [code, city, supply, point, name, address] = line.split('|').map((cell) => cell.trim());
  // Exactly one space may stand between the numbers: a second one would add an empty piece, which
  // Number turns into 0 as the latitude.
  const [longitude, latitude] = point.split(' ').map(Number);
  const { ru, en } = parseText(name);
  // The first line has index 0 and gets id 101; DELIVERY_1, the eighth, gets 108. The supply is
  // cast and not checked, so the table must hold one of the three words.
  return {
    enum: code,
    id: 101 + index,
    city,
    name: { ru: `Velmora ${ru}`, en: `Velmora ${en}` },
    address: parseText(address),
    coordinates: [longitude, latitude],
    supply: supply as Dealership['supply'],
  };
}

/**
 * The outer trim removes the line breaks at both ends of the table. A blank line would have no
 * point cell, and parsing it would throw while the module loads.
 */
export const dealerships = table.trim().split('\n').map(parseDealership);
