export interface TagNode {
  type: 'tag';
  name: string;
  attrs: Record<string, string>;
  children: MarkupNode[];
}

export interface TextNode {
  type: 'text';
  content: string;
}

export type MarkupNode = TagNode | TextNode;

const TAG_OR_TEXT = /<(?<slash>\/?)(?<tag>[a-z]+[^>]*)>|(?<text>[^<]+)/g;
const ATTRIBUTE = /([a-z-]+)="([^"]*)"/gi;

/**
 * Parses the simple markup of translated texts, and accepts mistakes. A closing tag ends the innermost open
 * element, whatever its name is. Elements that are never closed end with the text.
 */
export function parseHtml(html: string): MarkupNode[] {
  const nodes: MarkupNode[] = [];
  const openTags: TagNode[] = [];

  for (const { groups = {} } of html.matchAll(TAG_OR_TEXT)) {
    const siblings = openTags.at(-1)?.children ?? nodes;
    if (groups.text) {
      siblings.push({ type: 'text', content: groups.text });
    } else if (groups.slash) {
      openTags.pop();
    } else {
      const tag = readTag(groups.tag ?? '');
      siblings.push(tag);
      openTags.push(tag);
    }
  }
  return nodes;
}

function readTag(tag: string): TagNode {
  const attrs = Object.fromEntries([...tag.matchAll(ATTRIBUTE)].map(([, name, value]) => [name, value]));
  return { type: 'tag', name: tag.split(' ', 1)[0] ?? '', attrs, children: [] };
}
