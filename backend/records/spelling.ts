// The texts in data/ are written in British English.
const AMERICAN: readonly [RegExp, string][] = [
  [/\b(f)ibre/gi, '$1iber'],
  [/\b(colo)ur/gi, '$1r'],
  [/\b(favo)ur/gi, '$1r'],
  [/\b(y)oghurt/gi, '$1ogurt'],
];

const toAmerican = (text: string) =>
  AMERICAN.reduce((all, [british, american]) => all.replace(british, american), text);

/** A record as members of this locale ("en", "EN_GB" and the like) spell it. */
export function spellFor<T>(locale: string, record: T): T {
  if (/gb$/i.test(locale)) return record;
  // Ids and addresses hold no blanks, and must stay as they are.
  return JSON.parse(JSON.stringify(record), (_key, value: unknown) =>
    typeof value === 'string' && value.includes(' ') ? toAmerican(value) : value,
  ) as T;
}
