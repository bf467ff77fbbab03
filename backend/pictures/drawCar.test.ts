/*
 * Draws five bodies from three sides in white and in black, and checks the SVG text for broken
 * numbers, unwanted features, size and matching ids.
 */
import { drawCar } from './drawCar.ts';

const bodies = [
  ['hatchback', 406, 252, 148],
  ['sedan', 458, 276, 144],
  ['crossover', 436, 268, 164],
  ['suv', 472, 288, 178],
  ['minivan', 505, 318, 179],
] as const;
const views = ['side', 'threeQuarter', 'above'] as const;
/**
 * Fifteen cases. The wheel follows the body's index, so hatchback and suv get 1, sedan and minivan
 * 2, crossover 3.
 */
const cases = bodies.flatMap(([body, length, axleDistance, height], index) =>
  views.map((view) => ({
    body,
    length,
    axleDistance,
    height,
    view,
    wheel: [1, 2, 3][index % 3] as 1 | 2 | 3,
  })),
);

test.each(cases)('draws a $body, $view, as phones can show it', (car) => {
  for (const paint of ['#FFFFFF', '#000000']) {
    const picture = drawCar({ ...car, paint });
    expect(picture).not.toMatch(/NaN|Infinity|undefined|null|\de-/);
    expect(picture).not.toMatch(/<(filter|mask|text|style|image)|mix-blend/);
    expect(picture.length).toBeLessThan(40_000);

    // Both ways count: a reference without a definition fails, and so does a definition that
    // nothing uses.
    const ids = [...picture.matchAll(/ id="(\w+)"/g)].map(([, id]) => id);
    const references = [...picture.matchAll(/#(d\d+)\b/g)].map(([, id]) => id);
    expect(new Set(references)).toEqual(new Set(ids));
    expect(new Set(ids).size).toBe(ids.length);
  }
});
