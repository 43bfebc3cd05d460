import { Hooks, Lexer, Tokenizer, type MarkedToken, type Token, type Tokens } from 'marked';

/**
 * Markdown that is switched off, because people in a chat mean the signs themselves: "~5 km", "> 10 g", or a
 * line under a name.
 */
const DISABLED_MARKDOWN = [
  'blockquote',
  'code',
  'codespan',
  'def',
  'del',
  'fences',
  'hr',
  'html',
  'lheading',
  'reflink',
  'table',
  'tag',
] as const;

const tokenizer = new Tokenizer();
for (const kind of DISABLED_MARKDOWN) tokenizer[kind] = () => undefined;

/**
 * Maximum depth of nested lists, and of nested bold or italic text. Without it, a message with thousands of
 * levels overflows the stack, and nobody in the group can open the room.
 */
const DEEPEST = 6;
let depth = 0;
const withLimitedDepth =
  <Given extends unknown[], Found>(read: (...given: Given) => Found) =>
  (...given: Given) => {
    if (depth === DEEPEST) return undefined;
    depth += 1;
    try {
      return read(...given);
    } finally {
      depth -= 1;
    }
  };
tokenizer.list = withLimitedDepth(tokenizer.list.bind(tokenizer));

/**
 * Finds stars that mean "times". As formatting, they would disappear: "2*500 mg and 3*10 mg" would read "2500
 * mg and 310 mg".
 */
const MULTIPLICATION_STARS = /([\p{L}\p{N})])(\*+)(?=[\p{L}\p{N}(])/gu;
const hooks = new Hooks();
hooks.emStrongMask = (text) =>
  text.replace(MULTIPLICATION_STARS, (_, before: string, stars: string) => before + '+'.repeat(stars.length));
const readStress = withLimitedDepth(tokenizer.emStrong.bind(tokenizer));
tokenizer.emStrong = (text, masked, ...before) =>
  masked.at(-text.length) === text[0] ? readStress(text, masked, ...before) : undefined;

/** Parses the Markdown of a message: headings, lists, links, bold and italic text. Keeps line breaks. */
export const readFormatting = (text: string) =>
  new Lexer({ gfm: true, breaks: true, tokenizer, hooks }).lex(text) as MarkedToken[];

/**
 * Returns the number of a list item as it was written, or the sign before its amount: "14." in "14. March",
 * "-" in "- 0.5 kg". `undefined` for other items.
 */
export const markOf = ({ raw }: Tokens.ListItem): string | undefined =>
  /^\s*(\d+[.)]|[-+](?=\s*\d))/.exec(raw)?.[1];

const wordsOf = (token: Token): string => {
  if (token.type === 'list') {
    const { items } = token as Tokens.List;
    return items.map((item) => `${markOf(item) ?? ''} ${wordsOf(item)}`.trim()).join(' ');
  }
  if ('tokens' in token && token.tokens) return token.tokens.map(wordsOf).join('');
  return 'text' in token ? token.text : ' ';
};

/** Returns the text of a message without its formatting, for places with a single line. */
export const withoutFormatting = (text: string) => readFormatting(text).map(wordsOf).join(' ');
