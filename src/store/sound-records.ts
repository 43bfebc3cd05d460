import { isOfKind } from './is-of-kind';
import type { Fields, PersistedEntry } from './persistence';

interface Records {
  ids: unknown[];
  entities: Fields;
}

const isRecords = (value: unknown): value is Records => isOfKind({ ids: [], entities: {} }, value);

const hasSound = (optional: object, record: unknown) =>
  Object.entries(optional).every(([field, model]) => {
    const value = (record as Fields)[field] ?? undefined;
    return value === undefined || isOfKind(model, value);
  });

function keepSound(value: unknown, model: object = {}, optional: object = {}): unknown {
  if (Array.isArray(value)) return value.includes(null) ? value.filter((one) => one !== null) : value;
  if (!isRecords(value)) return value;
  const { ids, entities } = value;
  const whole = { id: '', ...model };
  const isSound = (record: unknown) => isOfKind(whole, record) && hasSound(optional, record);
  const sound = ids.filter((id): id is string => typeof id === 'string' && isSound(entities[id]));
  if (sound.length === ids.length) return value;
  return { ...value, ids: sound, entities: Object.fromEntries(sound.map((id) => [id, entities[id]])) };
}

/**
 * Removes records from the saved lists that are damaged or lack required fields, because screens don't check
 * this. The backend sends them again.
 */
export const keepSoundRecords = (
  saved: Record<string, Fields>,
  { records = {}, optional = {} }: PersistedEntry,
): Record<string, Fields> =>
  Object.fromEntries(
    Object.entries(saved).map(([rootKey, slice]) => [
      rootKey,
      isRecords(slice)
        ? (keepSound(slice) as Fields)
        : Object.fromEntries(
            Object.entries(slice).map(([field, value]) => [
              field,
              keepSound(value, records[field], optional[field]),
            ]),
          ),
    ]),
  );
