/** The union of a constant record's values, as the type that goes with it. */
export type ValueOf<Record> = Record[keyof Record];

/** A constant record whose members have their own names as values. */
export function sameNames<Name extends string>(...names: Name[]): { readonly [N in Name]: N } {
  return Object.fromEntries(names.map((name) => [name, name])) as { [N in Name]: N };
}
