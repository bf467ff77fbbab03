type Numbers = Readonly<Record<string, number>>;

/** Adds to a record of numbers the way back: from each number to its name. */
export function withReverseLookup<const Members extends Numbers>(members: Members) {
  const names = Object.fromEntries(Object.entries(members).map(([name, number]) => [number, name]));
  return { ...names, ...members } as Members & { readonly [number: number]: keyof Members | undefined };
}
