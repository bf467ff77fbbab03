import { isGoodAnswer } from './isGoodAnswer';

/** The server writes some prices, counts and ids now as a text, now as a number. */
export const withNumbers = (...names: string[]) => changeFields(names, toNumber);
/** For sums, limits and points: one that the server has nothing for counts as 0. */
export const withZeros = (...names: string[]) => changeFields(names, (value) => toNumber(value ?? 0));
export const withTexts = (...names: string[]) => changeFields(names, toText);

/**
 * For lists inside a record: one that is missing or no list is empty, and holes are left out. Where no
 * record came, there is no answer.
 */
export const withLists =
  (...names: string[]) =>
  <Given>(answer: Given): Given => {
    if (!isGoodAnswer(answer)) return answer;
    if (typeof answer !== 'object') return undefined as Given;
    const lists = names.map((name) => [name, toList((answer as Record<string, unknown>)[name])]);
    return { ...answer, ...Object.fromEntries(lists) };
  };

export const toList = <Item>(value: Item[] | unknown): Item[] =>
  Array.isArray(value) ? value.filter((item) => item !== undefined) : [];

const toNumber = (value: unknown) =>
  typeof value === 'string' && value.trim() && Number.isFinite(Number(value)) ? Number(value) : value;

const toText = (value: unknown) => (typeof value === 'number' ? String(value) : value);

/** Changes the fields of these names wherever they stand in an answer. Failures pass as they are. */
function changeFields(names: string[], change: (value: unknown) => unknown) {
  const changeNamed = (value: unknown, name?: string) =>
    name && names.includes(name) ? change(value) : value;
  return <Given>(answer: Given): Given =>
    isGoodAnswer(answer) ? (mapFields(answer, changeNamed) as Given) : answer;
}

/** The server writes `null` for a field that it has nothing for. It becomes `undefined`, like one that is left out. */
export const withoutNulls = (body: unknown): unknown => mapFields(body, (value) => value ?? undefined);
/** For what the server wants back as it came. */
export const withNulls = <Given>(given: Given) => mapFields(given, (value) => value ?? null) as Given;

/** Changes every value that is no record or list, at any depth. Items of a list go by its name. */
function mapFields(
  value: unknown,
  change: (value: unknown, name?: string) => unknown,
  name?: string,
): unknown {
  if (Array.isArray(value)) return value.map((item) => mapFields(item, change, name));
  if (typeof value !== 'object' || value === null) return change(value, name);
  return Object.fromEntries(
    Object.entries(value).map(([key, member]) => [key, mapFields(member, change, key)]),
  );
}
