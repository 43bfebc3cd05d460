import { median } from '../median.ts';

/** A place on a page, in dots. */
export interface Box {
  left: number;
  top: number;
  right: number;
  bottom: number;
}

export interface Word extends Box {
  text: string;
  /** How sure the text recognition is, from 0 to 1. */
  sureness: number;
  beginsLine: boolean;
}

/** An ingredient, a step or a heading, which may have several lines. */
export interface Paragraph {
  text: string;
  /** Average width of its letters, in dots. */
  size: number;
}

interface Line extends Box {
  text: string;
  size: number;
  /** Width of its first word. */
  first: number;
}

/** Matches bullets. They are often read as letters. */
const BULLET = /^(?:[^\p{L}\p{N}(?|[]+|eo?|[os])$/u;

/** Matches the beginning of an ingredient or a step, but not "5 minutes", which may begin any line. */
const BEGINS =
  /^(?:[\d?¼-¾⅐-⅞]|step\b|(?:handful|pinch)\b)(?!\d*(?:[-–]\d+)?\s*(?:min|h(?:ou)?r|sec|°|degree))/i;

function toLine(row: readonly Word[]): Line {
  const words = row.length > 1 && BULLET.test(row[0]!.text) ? row.slice(1) : row;
  const [left, right] = [words[0]!.left, words.at(-1)!.right];
  const text = words.map((word) => word.text).join(' ');
  return {
    text,
    left,
    right,
    top: Math.min(...words.map((word) => word.top)),
    bottom: Math.max(...words.map((word) => word.bottom)),
    size: (right - left) / text.length,
    first: words[0]!.right - left,
  };
}

/** Joins words to lines, and lines to paragraphs. Tesseract may join lines of two columns, so wide gaps split them. */
export function readLines(words: readonly Word[]): Paragraph[] {
  const height = median(words.map(({ top, bottom }) => bottom - top));
  const rows: Word[][] = [];
  for (const word of words) {
    const last = rows.at(-1)?.at(-1);
    if (!last || word.beginsLine || word.left - last.right > 1.4 * height) rows.push([word]);
    else rows.at(-1)!.push(word);
  }
  // Tesseract also finds letters in pictures, but isn't sure of them.
  const lines = rows
    .filter((row) => row.reduce((sum, { sureness }) => sum + sureness, 0) > 0.3 * row.length)
    .map(toLine)
    .filter(({ text }) => /[\p{L}\p{N}]/u.test(text));
  const paragraphs: Line[][] = [];
  for (const line of lines) {
    const above = paragraphs.findLast((lines) => isBelow(line, lines.at(-1)!, height));
    if (above && !BEGINS.test(line.text) && isFull(above.at(-1)!, line.first, lines, height))
      above.push(line);
    else paragraphs.push([line]);
  }
  return paragraphs.map((part) => ({ text: part.map(({ text }) => text).join(' '), size: part[0]!.size }));
}

const isBelow = (line: Line, last: Line, height: number) =>
  Math.abs(last.left - line.left) < 3 * height &&
  line.top > last.top &&
  line.top - last.bottom < height &&
  Math.max(line.size, last.size) < 1.4 * Math.min(line.size, last.size);

/** Whether a line of a column has no room for another word of this width. */
function isFull(line: Line, width: number, lines: readonly Line[], height: number): boolean {
  const near = lines.filter(({ top }) => Math.abs(top - line.top) < 25 * height);
  const nextColumn = Math.min(...near.filter(({ left }) => left > line.right).map(({ left }) => left));
  const column = near.filter(
    ({ left, right }) => Math.abs(left - line.left) < 3 * height && right < nextColumn,
  );
  return line.right + width > Math.max(...column.map(({ right }) => right)) - height;
}
