/** A record whose members carry their own names: the form of most of the backend's words. */
export function ownNames<const Name extends string>(...names: Name[]): { readonly [N in Name]: N } {
  return Object.fromEntries(names.map((name) => [name, name])) as { [N in Name]: N };
}
