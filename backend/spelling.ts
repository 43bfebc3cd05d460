import type { Context } from 'hono';
import { createMiddleware } from 'hono/factory';

import type { Everyone, MembersOnly } from './request.ts';
import { BRITISH, fromAmericanWords, toAmerican, toAmericanWords } from './rules/american-words.ts';
import { photographedDishes } from './tables/photographed-dishes.ts';

/** Of what members write themselves, only the foods are ours. */
const WRITTEN_BY_MEMBERS =
  /\/(custom-recipes|food-candidates|meals|member-directory|participant-events|recipeimport-service|reflections-service|socialgateway-service|users)(\/|$)/;
/** A photographed meal keeps the name that we gave it, unless its member finds a better one. */
const NAMED_BY_US = new Set(photographedDishes.map(({ title }) => title));
/** Only what a member may change says when that was last done: their own recipes, among ours. */
const isWrittenByMember = (record: object) => 'updated_at' in record;
/** "2 courgettes" are counted in "courgette", which looks like an id. */
const isPortionName = (key: string, record: object) => key === 'name' && 'amount' in record;

function spell(value: unknown, isOurs: boolean): unknown {
  if (typeof value === 'string') return isOurs || NAMED_BY_US.has(value) ? toAmerican(value) : value;
  if (Array.isArray(value)) return value.map((item) => spell(item, isOurs));
  if (typeof value !== 'object' || value === null) return value;
  const isRecordOurs = isOurs && !isWrittenByMember(value);
  return Object.fromEntries(
    Object.entries(value).map(([key, inner]) => [
      key,
      isRecordOurs && isPortionName(key, value)
        ? toAmericanWords(inner)
        : spell(inner, isRecordOurs || key === 'food' || key === 'serving_size'),
    ]),
  );
}

/** As the app's texts are chosen: by what is asked for, then by the phone. */
function isReadByBritons(c: Context): boolean {
  const { member } = c.var as Partial<MembersOnly['Variables']>;
  const locale = c.req.query('locale') ?? c.req.header('accept-language') ?? member?.study?.country;
  return !locale || /^(\*|.*gb)$/i.test(locale.split(',')[0]!);
}

/** A record as its readers spell. Answers in JSON need no such care: `inReadersSpelling` sees to them all. */
export const spellFor = <T>(c: Context, record: T): T =>
  isReadByBritons(c) ? record : (spell(record, true) as T);

/** What a member wrote, in the words of the tables. */
export const inOurWords = (c: Context, text: string) => (isReadByBritons(c) ? text : fromAmericanWords(text));

/** Lets members outside Britain read every answer in their own spelling. */
export const inReadersSpelling = createMiddleware<Everyone>(async (c, next) => {
  await next();
  if (isReadByBritons(c) || !c.res.headers.get('content-type')?.includes('json')) return;
  const text = await c.res.clone().text();
  if (!BRITISH.test(text)) return;
  const body = spell(JSON.parse(text), !WRITTEN_BY_MEMBERS.test(c.req.path));
  c.res = new Response(JSON.stringify(body), c.res);
});
