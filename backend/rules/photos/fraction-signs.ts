import sharp from 'sharp';

import type { Box, Word } from './page-lines.ts';
import type { Picture } from './page-picture.ts';

// Tesseract doesn't know "½": it reads "%", "15" or "2". So short words are compared with drawn fractions.

const SIGNS = [...'½¼¾⅓⅔⅛'];
const FONTS = {
  'LotaGrotesqueAlt1-Regular': 'Hanken Grotesk',
  'LotaGrotesqueAlt1-SemiBold': 'Hanken Grotesk Bold',
  'Nantes-Book': 'Newsreader 16pt 16pt',
};

/** In letters: "1½" may be read as "11/2". */
const LONGEST = 4;
/** In dots. Wider words are pictures. */
const WIDEST = 300;
/** Signs are scaled to a square with sides of this many dots. */
const SIDE = 10;
/** Share of the darkest ink in a word from which a dot belongs to a sign. */
const INK = 0.4;
/** How similar a sign must be to a drawn fraction. 1 is the same picture. */
const SIMILAR = 0.6;
/** How much less similar the second-best fraction must be. Otherwise, the amount is unclear. */
const CLEARLY = 0.04;

const fractions = Promise.all(
  Object.entries(FONTS).flatMap(([file, family]) =>
    SIGNS.map(async (sign) => {
      const text = { text: sign, font: `${family} 40`, fontfile: `assets/fonts/${file}.ttf`, rgba: true };
      const { data, info } = await sharp({ text })
        .flatten({ background: 'white' })
        .ensureAlpha()
        .raw()
        .toBuffer({ resolveWithObject: true });
      const all = { left: 0, top: 0, right: info.width, bottom: info.height };
      return { sign, look: lastSignOf({ ...info, data }, all)!.look };
    }),
  ),
);

/** Corrects the fractions in the words of a page. If it isn't clear which fraction it is, the word becomes "?". */
export async function correctFractions(page: Picture, words: readonly Word[]): Promise<Word[]> {
  const known = await fractions;
  return words.map((word) => {
    const isShort = word.text.length <= LONGEST && word.right - word.left < WIDEST;
    const seen = isShort && !/^\d\d%$/.test(word.text) && lastSignOf(page, word);
    if (!seen) return word;
    const [best, ...others] = known
      .map(({ sign, look }) => ({ sign, likeness: sumOf(look.map((ink, at) => ink * seen.look[at]!)) }))
      .sort((one, other) => other.likeness - one.likeness);
    if (!best || best.likeness < SIMILAR) return word;
    const second = others.find(({ sign }) => sign !== best.sign)!;
    const whole = seen.isAlone ? '' : /^\d/.exec(word.text)?.[0];
    const isClear = whole !== undefined && best.likeness - second.likeness > CLEARLY;
    return { ...word, text: isClear ? whole + best.sign : '?' };
  });
}

const sumOf = (numbers: readonly number[]) => numbers.reduce((sum, number) => sum + number, 0);

const range = (start: number, end: number) => Array.from({ length: end - start }, (_, at) => start + at);

/** Returns one of the `SIDE` equal parts of a list. */
const partOf = <One>(list: readonly One[], place: number) =>
  list.slice(Math.floor((place * list.length) / SIDE), Math.ceil(((place + 1) * list.length) / SIDE));

/** Returns the look of the last sign in a word, or `undefined` if it is too narrow or too wide for a fraction. */
function lastSignOf({ data, width, height }: Picture, word: Box) {
  const rows = range(Math.max(word.top - 2, 0), Math.min(word.bottom + 2, height));
  const columns = range(Math.max(word.left - 2, 0), Math.min(word.right + 2, width)).map((x) =>
    rows.map((y) => 255 - data[4 * (y * width + x)]!),
  );
  const darkest = Math.max(...columns.map((column) => Math.max(...column)));
  const isInked = (dots: readonly number[]) => dots.some((ink) => ink > INK * darkest);
  const end = columns.findLastIndex(isInked) + 1;
  const start = columns.findLastIndex((column, x) => x < end && !isInked(column)) + 1;
  const inked = rows.map((_, y) => isInked(columns.slice(start, end).map((column) => column[y]!)));
  const [top, bottom] = [inked.indexOf(true), inked.lastIndexOf(true) + 1];
  const shape = (end - start) / (bottom - top);
  if (!(shape > 0.6 && shape < 1.9)) return undefined;
  const sign = columns.slice(start, end).map((column) => column.slice(top, bottom));
  const inks = range(0, SIDE * SIDE).map((at) => {
    const part = partOf(sign, at % SIDE).flatMap((column) => partOf(column, Math.floor(at / SIDE)));
    return sumOf(part) / part.length;
  });
  // Makes the sign comparable, whether its print is light or dark.
  const average = sumOf(inks) / inks.length;
  const spread = Math.hypot(...inks.map((ink) => ink - average));
  return {
    look: inks.map((ink) => (ink - average) / spread),
    isAlone: !columns.slice(0, start).some(isInked),
  };
}
