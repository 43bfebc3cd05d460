import { Hooks, Lexer, Tokenizer, type MarkedToken, type Token, type Tokens } from 'marked';

/** What people mean by these signs in a chat is the signs themselves: “~5 km”, “> 10 g”, a line under a name. */
const TAKEN_AS_WRITTEN = [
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
for (const kind of TAKEN_AS_WRITTEN) tokenizer[kind] = () => undefined;

/** A list within lists without end is no help to anybody, and would keep the whole group from its room. */
const DEEPEST = 6;
let depth = 0;
const withinReason =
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
tokenizer.list = withinReason(tokenizer.list.bind(tokenizer));

/** “Take 2*500 mg and 3*10 mg”: a stress would take the stars away, and make other amounts of it. */
const TIMES = /([\p{L}\p{N})])(\*+)(?=[\p{L}\p{N}(])/gu;
const hooks = new Hooks();
hooks.emStrongMask = (text) =>
  text.replace(TIMES, (_, before: string, stars: string) => before + '+'.repeat(stars.length));
const readStress = withinReason(tokenizer.emStrong.bind(tokenizer));
tokenizer.emStrong = (text, masked, ...before) =>
  masked.at(-text.length) === text[0] ? readStress(text, masked, ...before) : undefined;

/** Reads headings, lists, links and stresses (Markdown); a line break stays one. */
export const readFormatting = (text: string) =>
  new Lexer({ gfm: true, breaks: true, tokenizer, hooks }).lex(text) as MarkedToken[];

/** The number of an item as it was written, or the sign of its amount: “14. March”, “- 0.5 kg”. */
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

/** The words alone, for a line in which there is no place for more. */
export const withoutFormatting = (text: string) => readFormatting(text).map(wordsOf).join(' ');
