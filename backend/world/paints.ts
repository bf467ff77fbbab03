/*
 * Lists the paints that models pick from, each with its name, its titles in two languages and its
 * colour.
 */
import type { Text } from './texts.ts';

export type Paint = {
  /** What calls send; its snake-case form is the locale key of the name. */
  name: string;
  title: Text;
  hex: string;
};

/**
 * The name doubles as the English title and, through `carPicture`, as part of the picture's path:
 * rewording 'Deep Sea' would also move its pictures from deep_sea.
 */
const paint = (name: string, ru: string, hex: string): Paint => ({ name, title: { en: name, ru }, hex });

/**
 * The keys serve only the code; calls send `name`.
 */
export const paints = {
  white: paint('Crystal White', 'Белый кристалл', '#F3F5F6'),
  silver: paint('Sleek Silver', 'Гладкое серебро', '#C3C9CE'),
  grey: paint('Urban Gray', 'Городской серый', '#6D757C'),
  black: paint('Phantom Black', 'Чёрный фантом', '#1D2228'),
  blue: paint('Marina Blue', 'Морской синий', '#1F6DB8'),
  lagoon: paint('Lagoon Blue', 'Голубая лагуна', '#10A3C8'),
  navy: paint('Oxford Blue', 'Оксфордский синий', '#1F3564'),
  sea: paint('Deep Sea', 'Морская глубина', '#1C6A72'),
  red: paint('Fiery Red', 'Огненно-красный', '#BE2630'),
  burgundy: paint('Sunset Red', 'Красный закат', '#7E2138'),
  olive: paint('Olivine', 'Оливин', '#6B7443'),
  sand: paint('White Sand', 'Белый песок', '#D6BE98'),
  brown: paint('Taiga Brown', 'Таёжный коричневый', '#5B4037'),
  yellow: paint('Dynamic Yellow', 'Динамичный жёлтый', '#EFC41A'),
  orange: paint('Lava Orange', 'Оранжевая лава', '#C4622F'),
};
