export type Properties = Readonly<Record<string, unknown>>;

/** A copy without the entries that have no value. */
export function stripNullAndUndefined(record: Properties): Record<string, NonNullable<unknown>> {
  return Object.fromEntries(
    Object.entries(record).filter((entry): entry is [string, NonNullable<unknown>] => entry[1] != null),
  );
}
