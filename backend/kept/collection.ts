import type { StatementSync } from 'node:sqlite';

import { refuse } from '../refusals.ts';
import type { Database } from './database.ts';

type Plain = string | number | boolean;
type PlainField<T> = { [K in keyof T]-?: NonNullable<T[K]> extends Plain ? K : never }[keyof T] & string;
export type Where<T> = { [K in PlainField<T>]?: Plain };

/** A part of a collection, in the order of one field; without one, in the order in which the entries came. */
export interface Span<T> {
  by?: PlainField<T>;
  from?: string | number;
  /** Belongs to it. */
  to?: string | number;
  isNewestFirst?: boolean;
  offset?: number;
  limit?: number;
}

export interface Collection<T> {
  get(id: string): T | undefined;
  /** The oldest one whose fields have these values. */
  first(where: Where<T>): T | undefined;
  /** All whose fields have these values, oldest first, or a part of them. */
  all(where?: Where<T>, span?: Span<T>): T[];
  count(where: Where<T>): number;
  /** Whether one of them holds the id of something else, wherever it stands there. */
  isNamed(id: string, where: Where<T>): boolean;
  /** Adds the entry, or replaces the one with its id. */
  save(entry: T): T;
  /** Changes some fields of an entry as it now stands, which may be newer than the one you read. */
  update(id: string, changes: Partial<T>): T | undefined;
  remove(where: Where<T>): void;
}

/**
 * A table of JSON documents, made when it is first used, so that a new field or a new kind of entry needs no
 * migration. Name in `indexed` what is searched often, fields that are searched together as one: whoever has much
 * waits no longer than others.
 *
 *     export const meals = collection<Meal>('meal', [['username', 'day']]);
 *     meals(database).all({ username }, { by: 'day', from: '2026-03-02', to: '2026-03-08' });
 */
export function collection<T extends { id: string }>(
  name: string,
  indexed: Index<T>[] = [],
  { longest = LONGEST_ENTRY }: Limits = {},
) {
  return (database: Database): Collection<T> => {
    const known = opened.get(database) ?? new Map<string, unknown>();
    opened.set(database, known);
    if (!known.has(name)) known.set(name, open<T>(database, name, indexed, longest));
    return known.get(name) as Collection<T>;
  };
}

/** By their names. */
const opened = new WeakMap<Database, Map<string, unknown>>();

/** What is taken back may have made tables: they are made again when they are next used. */
export const forgetTables = (database: Database) => void opened.delete(database);

interface Limits {
  /** In letters; for entries that hold files. */
  longest?: number;
}

/** One member’s long entries keep everybody waiting while they are read. */
const LONGEST_ENTRY = 100_000;

type Index<T> = PlainField<T> | PlainField<T>[];

const valueOf = (field: string) => (field === 'id' ? 'id' : `document ->> '$.${field}'`);

function open<T extends { id: string }>(
  database: Database,
  name: string,
  indexed: Index<T>[],
  longest: number,
): Collection<T> {
  database.exec(`CREATE TABLE IF NOT EXISTS "${name}" (id TEXT PRIMARY KEY, document TEXT NOT NULL)`);
  for (const fields of indexed.map((index) => [index].flat())) {
    const index = [name, ...fields].join('_');
    database.exec(`CREATE INDEX IF NOT EXISTS "${index}" ON "${name}" (${fields.map(valueOf).join(', ')})`);
  }

  // To plan a statement takes longer than to carry it out.
  const planned = new Map<string, StatementSync>();
  const prepare = (sql: string) => {
    const statement = planned.get(sql) ?? database.prepare(sql);
    planned.set(sql, statement);
    return statement;
  };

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

  function all(where: Where<T> = {}, { by, from, to, isNewestFirst, offset = 0, limit = -1 }: Span<T> = {}) {
    const { condition, values } = matching(where);
    const place = by ? valueOf(by) : 'rowid';
    const direction = isNewestFirst ? 'DESC' : 'ASC';
    const since = from === undefined ? '' : `AND ${place} >= ?`;
    const until = to === undefined ? '' : `AND ${place} <= ?`;
    const ends = [from, to].filter((end) => end !== undefined);
    return prepare(
      `SELECT document FROM "${name}" WHERE ${condition} ${since} ${until}
       ORDER BY ${place} ${direction}, rowid ${direction} LIMIT ? OFFSET ?`,
    )
      .all(...values, ...ends, limit, offset)
      .map((row) => JSON.parse(String(row.document)) as T);
  }

  const first = (where: Where<T>) => all(where, { limit: 1 })[0];
  const get = (id: string) => first({ id } as Where<T>);

  function save(entry: T) {
    const text = JSON.stringify(entry);
    if (text.length > longest) refuse(413, 'This is more than one entry holds.');
    prepare(
      `INSERT INTO "${name}" (id, document) VALUES (?, ?)
       ON CONFLICT (id) DO UPDATE SET document = excluded.document`,
    ).run(entry.id, text);
    return entry;
  }

  return {
    get,
    first,
    all,
    count(where) {
      const { condition, values } = matching(where);
      const row = prepare(`SELECT COUNT(*) AS count FROM "${name}" WHERE ${condition}`).get(...values);
      return Number(row?.count);
    },
    isNamed(id, where) {
      const { condition, values } = matching(where);
      const naming = prepare(`SELECT 1 FROM "${name}" WHERE ${condition} AND instr(document, ?) > 0 LIMIT 1`);
      return naming.get(...values, JSON.stringify(id)) !== undefined;
    },
    save,
    update(id, changes) {
      const entry = get(id);
      return entry && save({ ...entry, ...changes });
    },
    remove(where) {
      const { condition, values } = matching(where);
      prepare(`DELETE FROM "${name}" WHERE ${condition}`).run(...values);
    },
  };
}
