import { DomHandler, DomUtils, Parser } from 'htmlparser2';

export type PageNode = DomHandler['dom'][number];

/** Elements that browsers show on lines of their own. */
const BLOCKS =
  /^(?:address|article|aside|blockquote|br|caption|dd|details|div|dl|dt|figcaption|figure|footer|form|h[1-6]|header|hr|li|main|nav|ol|p|pre|section|summary|table|td|th|tr|ul)$/;
/** Elements that are a single line for us, even if they contain blocks. */
const ROWS = /^(?:h[1-6]|li|tr)$/;
const WITHOUT_TEXT = /^(?:head|iframe|noscript|script|select|style|svg|template|textarea)$/;

/** Pages have up to 50 levels. With thousands, parsing a page takes minutes. */
const MOST_LEVELS = 200;

class PageHandler extends DomHandler {
  override onopentag(name: string, attributes: Record<string, string>) {
    if (this.tagStack.length > MOST_LEVELS) throw new Error('The page has too many levels.');
    super.onopentag(name, attributes);
  }
}

/** Parses a web page, or a text with HTML. */
export function parseHtml(html: string): PageNode[] {
  const handler = new PageHandler();
  new Parser(handler).end(html);
  return handler.dom;
}

function rawText(node: PageNode): string {
  if (DomUtils.isText(node)) return node.data.replace(/\s+/g, ' ');
  if (!DomUtils.isTag(node) || WITHOUT_TEXT.test(node.name)) return '';
  // Each `join` would copy the text of all inner levels.
  const text = node.children.reduce((all, child) => all + rawText(child), '');
  if (!BLOCKS.test(node.name)) return text;
  const isRow = ROWS.test(node.name) && !DomUtils.existsOne(({ name }) => ROWS.test(name), node.children);
  return `\n${isRow ? text.replaceAll('\n', ' ') : text}\n`;
}

/** Returns the text of a part of a page, in lines as a browser shows them. */
export const linesIn = (nodes: readonly PageNode[]): string[] =>
  nodes
    .map(rawText)
    .join('')
    // Invisible characters, which some websites use to break long words.
    .replace(/[\u00ad\u200b-\u200d\u2060\ufeff]/g, '')
    .split('\n')
    .map((line) => line.replace(/\s+/g, ' ').trim())
    .filter(Boolean);

/**
 * Returns the lines of a text that may contain HTML. Some websites escape their HTML twice: then "&amp;lt;p&amp;gt;" is
 * read again.
 */
export function linesOfText(text: string, attempts = 3): string[] {
  const isHtml = /<(?:br|div|li|p)\b/i.test(text);
  const lines = linesIn(parseHtml(isHtml ? text : text.replace(/\r?\n|\r/g, '<br>')));
  const isEscaped = lines.some((line) => /&#?\w+;|<\/?[a-z]+\b[^<]*>/i.test(line));
  return isEscaped && attempts > 1 ? linesOfText(lines.join('\n'), attempts - 1) : lines;
}
