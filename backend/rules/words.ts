/** The words of a text, each in the one form that it is compared in: "yogurts" and "yoghurt", "berries" and "berry". */
export const wordsOf = (text: string): string[] =>
  text
    .toLowerCase()
    .normalize('NFD')
    .replace(/[^a-z0-9\s-]/g, '')
    .split(/[\s-]+/)
    .filter(Boolean)
    .map((word) =>
      word
        .replace(/^yogh/, 'yog')
        .replace(/^chilli/, 'chili')
        .replace(/(?<=[a-z]{3})(?:(?<=o|[cs]h)es|(?<=s)ses|s)$/, '')
        .replace(/(?<=[a-z]{3})(?:ie|y)$/, 'i'),
    );

/** Phrases with "free" or "no" that don't make it another food: "free-range eggs", "tomatoes with no added salt". */
export const ONLY_DESCRIBES =
  /\bfree[- ]range\b|\b(?:with )?(?:no|without)[- ](?:added[- ]salt|salt[- ]added)\b/gi;

/** "Avocado on toast" is avocado toast. */
const JOINING = new Set(['a', 'and', 'in', 'of', 'on', 'the', 'with']);

/** For each word that was typed, whole or in part, how the word that it means may begin. */
export type Typed = readonly (readonly string[])[];

/** How far a name is from what was typed, from 0 on; nothing when a typed word begins none of its words. */
export function distanceOf(typed: Typed, name: readonly string[]): number | undefined {
  if (typed.length === 0) return 0;
  const isBegunBy = (starts: Typed[number]) => (word?: string) =>
    starts.some((start) => word?.startsWith(start));
  if (!typed.every((starts) => name.some(isBegunBy(starts)))) return undefined;
  // "Milk" means whole milk and milk chocolate sooner than a bowl of porridge with milk and honey.
  const isNamedSo = typed.map(isBegunBy).some((begins) => begins(name[0]) || begins(name.at(-1)));
  const unfinished = typed.filter((starts) => !starts.some((start) => name.includes(start)));
  const said = name.filter((word) => !JOINING.has(word));
  return (isNamedSo ? 0 : 10) + unfinished.length + Math.max(said.length - typed.length, 0);
}

/** Names have fewer, and each is compared with all that there are. */
const MOST_WORDS = 20;

/** A typed word that begins no known one stands for those most like it: letters are easily mistyped. */
export const readTyping = (text: string, known: readonly string[]): Typed =>
  wordsOf(text.replace(ONLY_DESCRIBES, ' '))
    .slice(0, MOST_WORDS)
    // The last one may be on its way to another: "on" to "onion".
    .filter((word, place, all) => place === all.length - 1 || !JOINING.has(word))
    .map((start) => {
      if (start.length < 4 || known.some((word) => word.startsWith(start))) return [start];
      const mistakes = new Map(known.map((word) => [word, mistakesIn(start, word)]));
      const fewest = Math.min(...mistakes.values());
      if (fewest > (start.length < 8 ? 1 : 2)) return [start];
      return [...mistakes.keys()].filter((word) => mistakes.get(word) === fewest);
    });

/** How many letters are wrong, missing, too many or swapped in what was typed of a word so far. */
function mistakesIn(typed: string, word: string): number {
  let beforeLast: number[] = [];
  let last = Array.from({ length: word.length + 1 }, (_, place) => place);
  for (let row = 1; row <= typed.length; row += 1) {
    const next = [row];
    for (let place = 1; place <= word.length; place += 1) {
      const isSame = typed[row - 1] === word[place - 1];
      const isSwapped = typed[row - 1] === word[place - 2] && typed[row - 2] === word[place - 1];
      next[place] = Math.min(
        last[place]! + 1,
        next[place - 1]! + 1,
        last[place - 1]! + (isSame ? 0 : 1),
        isSwapped ? beforeLast[place - 2]! + 1 : Infinity,
      );
    }
    beforeLast = last;
    last = next;
  }
  return Math.min(...last);
}
