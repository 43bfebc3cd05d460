export type Properties = Readonly<Record<string, unknown>>;

/** Returns a copy without the entries that are `null` or `undefined`. */
export function stripNullAndUndefined(record: Properties): Record<string, NonNullable<unknown>> {
  return Object.fromEntries(
    Object.entries(record).filter((entry): entry is [string, NonNullable<unknown>] => entry[1] != null),
  );
}
