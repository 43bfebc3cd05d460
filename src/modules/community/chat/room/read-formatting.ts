import { Lexer, Tokenizer, type MarkedToken, type Token, type Tokens } from 'marked';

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
tokenizer.emStrong = withinReason(tokenizer.emStrong.bind(tokenizer));

/** Reads headings, lists, links and stresses (Markdown); a line break stays one. */
export const readFormatting = (text: string) =>
  new Lexer({ gfm: true, breaks: true, tokenizer }).lex(text) as MarkedToken[];

const wordsOf = (token: Token): string => {
  if (token.type === 'list') return (token as Tokens.List).items.map(wordsOf).join(' ');
  if ('tokens' in token && token.tokens) return token.tokens.map(wordsOf).join('');
  return 'text' in token ? token.text : ' ';
};

/** The words alone, for a line in which there is no place for more. */
export const withoutFormatting = (text: string) => readFormatting(text).map(wordsOf).join(' ');
