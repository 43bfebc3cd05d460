type Fields = Record<string, unknown>;

const kindOf = (value: unknown) =>
  Array.isArray(value) ? 'list' : value === null ? 'nothing' : typeof value;

/**
 * Whether a saved value has the same type as the model. For objects, checks each field of the model. Anything
 * matches `null` and `undefined`.
 */
export function isOfKind(model: unknown, saved: unknown): boolean {
  if (model === undefined || model === null) return true;
  if (kindOf(saved) !== kindOf(model)) return false;
  return (
    kindOf(model) !== 'object' ||
    Object.entries(model).every(([field, value]) => isOfKind(value, (saved as Fields)[field]))
  );
}
