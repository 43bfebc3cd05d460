import { Hono, type Context } from 'hono';
import { prettifyError, type ZodType } from 'zod';

import type { Service } from './answers.ts';
import type { Own } from './kept/own.ts';
import type { Eater } from './kept/own-body.ts';
import { refuse } from './refusals.ts';

/** What every route finds in `c.var`. */
export interface Everyone {
  Variables: Pick<Own, 'database' | 'clock'> & { log: (line: string) => void };
}

/** What the routes of a service find in `c.var`: only members reach them. */
export interface MembersOnly {
  Variables: Everyone['Variables'] & Eater;
}

/** The routes of one service; see member-directory.ts for a whole one. */
export const createService = <E extends Everyone = MembersOnly>() => new Hono<E>() as unknown as Service<E>;

/** For `route`, which doesn't know `Service`. */
export const toHono = <E extends Everyone>(service: Service<E>) => service as unknown as Hono<E>;

/** Only the app's pages read the answers. While it is being worked on, it has a port of its own. */
export const appOrigin = (asking: string | undefined, c: Context): string =>
  asking && asking === process.env.APP_ORIGIN ? asking : new URL(c.req.url).origin;

/** What a table holds under a name from outside. Every table would answer to "constructor", too. */
export const entryOf = <T>(table: Readonly<Record<string, T>>, name: string): T | undefined =>
  Object.hasOwn(table, name) ? table[name] : undefined;

/** The JSON body, once it has the form of the schema. */
export async function readBody<T>(c: Context, schema: ZodType<T>): Promise<T> {
  const text = await c.req.text();
  if (text.length > MOST_LETTERS) refuse(413, 'The body is too long.');
  let body: unknown;
  try {
    body = text === '' ? undefined : JSON.parse(text);
  } catch {
    refuse(400, 'The body is not JSON.');
  }
  if (isDeeperThan(MOST_LEVELS, body)) refuse(400, 'The body has too many levels.');
  return check(schema, body);
}

/** Only photos take more, and they come as files. */
const MOST_LETTERS = 1_000_000;

/** What is nested deeper can be read, but not written again. */
const MOST_LEVELS = 50;

const isDeeperThan = (levels: number, value: unknown): boolean =>
  typeof value === 'object' &&
  value !== null &&
  (levels === 0 || Object.values(value).some((inner) => isDeeperThan(levels - 1, inner)));

/** The fields of a form, files among them. */
export const readForm = (c: Context) => c.req.parseBody().catch(() => refuse(400, 'The body is not a form.'));

/** The query parameters, once they have the form of the schema. They are texts: `z.coerce` makes numbers of them. */
export function readQuery<T>(c: Context, schema: ZodType<T>): T {
  return check(schema, c.req.query());
}

/** A value that came otherwise, such as the fields of a form, once it has the form of the schema. */
export function check<T>(schema: ZodType<T>, value: unknown): T {
  const result = schema.safeParse(value);
  return result.success ? result.data : refuse(400, prettifyError(result.error));
}
