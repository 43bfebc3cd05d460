import type { Database } from './database.ts';

type Plain = string | number | boolean;
type PlainField<T> = { [K in keyof T]-?: NonNullable<T[K]> extends Plain ? K : never }[keyof T] & string;
export type Where<T> = { [K in PlainField<T>]?: Plain };

export interface Collection<T> {
  get(id: string): T | undefined;
  /** The oldest one whose fields have these values. */
  first(where: Where<T>): T | undefined;
  /** All whose fields have these values, oldest first. */
  all(where?: Where<T>): T[];
  /** Adds the entry, or replaces the one with its id. */
  save(entry: T): T;
  /** Changes some fields of an entry as it now stands, which may be newer than the one you read. */
  update(id: string, changes: Partial<T>): T | undefined;
  remove(where: Where<T>): void;
}

/**
 * A table of JSON documents, made when it is first used, so that a new field or a new kind of entry needs no
 * migration. Name the fields that are searched often in `indexed`.
 *
 *     export const meals = collection<Meal>('meal', ['username']);
 *     meals(database).all({ username });
 */
export function collection<T extends { id: string }>(name: string, indexed: PlainField<T>[] = []) {
  const opened = new WeakMap<Database, Collection<T>>();
  return (database: Database): Collection<T> => {
    let found = opened.get(database);
    if (!found) opened.set(database, (found = open<T>(database, name, indexed)));
    return found;
  };
}

const valueOf = (field: string) => (field === 'id' ? 'id' : `document ->> '$.${field}'`);

function open<T extends { id: string }>(database: Database, name: string, indexed: string[]): Collection<T> {
  database.exec(`CREATE TABLE IF NOT EXISTS "${name}" (id TEXT PRIMARY KEY, document TEXT NOT NULL)`);
  for (const field of indexed) {
    database.exec(`CREATE INDEX IF NOT EXISTS "${name}_${field}" ON "${name}" (${valueOf(field)})`);
  }

  const matching = (where: Where<T>) => ({
    condition:
      Object.keys(where)
        .map((field) => `${valueOf(field)} = ?`)
        .join(' AND ') || 'TRUE',
    // Nothing equals null: a value that is missing finds no entry, and not every one.
    values: Object.values<Plain | undefined>(where).map((value) =>
      typeof value === 'boolean' ? Number(value) : (value ?? null),
    ),
  });
  const read = (where: Where<T>, limit: number): T[] => {
    const { condition, values } = matching(where);
    return database
      .prepare(`SELECT document FROM "${name}" WHERE ${condition} ORDER BY rowid LIMIT ${limit}`)
      .all(...values)
      .map((row) => JSON.parse(String(row.document)) as T);
  };

  const get = (id: string) => read({ id } as Where<T>, 1)[0];
  const insert = database.prepare(
    `INSERT INTO "${name}" (id, document) VALUES (?, ?)
     ON CONFLICT (id) DO UPDATE SET document = excluded.document`,
  );
  const save = (entry: T) => {
    insert.run(entry.id, JSON.stringify(entry));
    return entry;
  };

  return {
    get,
    first: (where) => read(where, 1)[0],
    all: (where = {}) => read(where, -1),
    save,
    update(id, changes) {
      const entry = get(id);
      return entry && save({ ...entry, ...changes });
    },
    remove(where) {
      const { condition, values } = matching(where);
      database.prepare(`DELETE FROM "${name}" WHERE ${condition}`).run(...values);
    },
  };
}
