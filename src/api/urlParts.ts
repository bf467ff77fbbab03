// Half of an emoji, left by cutting a text, cannot be encoded.
const encode = (text: string | number | boolean) =>
  encodeURIComponent(String(text).replace(/[\uD800-\uDFFF]/gu, '\uFFFD'));

/** A text as one segment of a path, whatever it holds. An address swallows "." and "..", encoded or not. */
export const toPathSegment = (text: string | number) =>
  encode(text).replace(/^\.{1,2}$/, (dots) => dots.replaceAll('.', '%252E'));

/** "?a=1&b=x%20y"; absent values are left out. */
export function toQuery(fields: Record<string, string | number | boolean | null | undefined>): string {
  const pairs = Object.entries(fields)
    .filter((pair): pair is [string, string | number | boolean] => pair[1] !== undefined && pair[1] !== null)
    .map(([name, value]) => `${encode(name)}=${encode(value)}`);
  return pairs.length ? `?${pairs.join('&')}` : '';
}
