import { Children, createElement, Fragment, isValidElement, type ReactNode } from 'react';
import { Platform, StyleSheet, Text, type TextProps, type TextStyle } from 'react-native';

import { DSColumn } from '../base/DSColumn';
import { DSRow } from '../base/DSRow';
import { ScaledText } from '../base/ScaledText';
import { parseHtml, type MarkupNode, type TagNode } from './parse-html';

export interface MarkupStyles {
  textStyle: TextStyle;
  maxFontSizeMultiplier: number;
  /**
   * Returns the styles that a tag changes, or `undefined` if the tag has no look of its own. `style` is the
   * style around it.
   */
  styleOfTag: (name: string, style: TextStyle) => TextStyle | undefined;
}

/** A rendered part of the text: either inline, as part of a paragraph, or a block between paragraphs. */
interface Piece {
  isInline: boolean;
  element: ReactNode;
}

const inline = (element: ReactNode): Piece => ({ isInline: true, element });
const block = (element: ReactNode): Piece => ({ isInline: false, element });

/** Renders the elements without keys, because two of them may have the same text. */
const withoutKeys = (elements: ReactNode[]) => createElement(Fragment, null, ...elements);

/** Renders texts with markup as paragraphs and lists, in the given styles. */
export class HTMLExtractor {
  constructor(
    private readonly styles: MarkupStyles,
    private readonly onPressHyperlink: (address: string) => void,
  ) {}

  parseChildren(children: ReactNode, textNodeProps: TextProps = {}): ReactNode {
    const { textStyle, maxFontSizeMultiplier } = this.styles;
    const props = {
      ...textNodeProps,
      maxFontSizeMultiplier: textNodeProps.maxFontSizeMultiplier ?? maxFontSizeMultiplier,
      style: StyleSheet.flatten([textStyle, textNodeProps.style, styles.text]),
    };
    const pieces = joinTexts(children).flatMap((child) =>
      typeof child === 'string'
        ? this.renderNodes(parseHtml(child.trim()), props)
        : inline(<ScaledText>{child}</ScaledText>),
    );
    return groupNodes(pieces, props);
  }

  private renderNodes(nodes: MarkupNode[], props: ParagraphProps): Piece[] {
    return nodes.flatMap((node) =>
      node.type === 'tag'
        ? this.renderTagNode(node, props)
        : inline(renderTextNode(node.content, props.style)),
    );
  }

  private renderTagNode(tag: TagNode, props: ParagraphProps): Piece[] {
    if (tag.name === 'ul' || tag.name === 'ol') return [this.renderList(tag, props)];
    if (tag.name === 'li') {
      return [block(this.renderListItem(tag, '• ', props, styles.itemAlone))];
    }

    const change = this.styles.styleOfTag(tag.name, props.style);
    const pieces = this.renderNodes(tag.children, { ...props, style: { ...props.style, ...change } });
    const { href } = tag.attrs;
    if (tag.name !== 'a' || !href || !pieces.every((piece) => piece.isInline)) return pieces;
    return [inline(this.renderLink(href, pieces))];
  }

  private renderLink(address: string, pieces: Piece[]) {
    // In browsers, this makes it a real link, which can be copied and reached with the keyboard.
    const browserProps = Platform.OS === 'web' && { href: address };
    return (
      <ScaledText
        accessibilityRole="link"
        onPress={(event) => {
          event.preventDefault();
          this.onPressHyperlink(address);
        }}
        {...browserProps}
      >
        {withoutKeys(pieces.map((piece) => piece.element))}
      </ScaledText>
    );
  }

  private renderList(list: TagNode, props: ParagraphProps) {
    const items = list.children.filter((child) => child.type === 'tag' && child.name === 'li') as TagNode[];
    return block(
      <DSColumn style={styles.list}>
        {withoutKeys(
          items.map((item, place) =>
            this.renderListItem(item, list.name === 'ol' ? `${place + 1}. ` : '• ', props),
          ),
        )}
      </DSColumn>,
    );
  }

  private renderListItem(
    item: TagNode,
    marker: string,
    props: ParagraphProps,
    style?: typeof styles.itemAlone,
  ) {
    return (
      <DSRow style={[styles.item, style]}>
        <ScaledText {...props} style={[props.style, styles.marker]}>
          {marker}
        </ScaledText>
        <DSColumn style={styles.itemContent}>
          {groupNodes(this.renderNodes(item.children, props), props)}
        </DSColumn>
      </DSRow>
    );
  }
}

type ParagraphProps = TextProps & { style: TextStyle };

/** Sets only the styles that tags can change. The paragraph around the text has the others. */
function renderTextNode(content: string, style: TextStyle) {
  const { fontFamily, fontStyle, color, textDecorationLine } = style;
  return <ScaledText style={{ fontFamily, fontStyle, color, textDecorationLine }}>{content}</ScaledText>;
}

/** Joins neighbouring inline pieces into paragraphs. */
function groupNodes(pieces: Piece[], props: ParagraphProps): ReactNode {
  const runs: Piece[][] = [];
  for (const piece of pieces) {
    const run = runs.at(-1);
    if (run?.[0]?.isInline === piece.isInline) run.push(piece);
    else runs.push([piece]);
  }
  // Pieces can't remove the underline of their paragraph. So only the pieces are underlined.
  const style = { ...props.style, textDecorationLine: 'none' } as const;
  const draw = (run: Piece[]) => {
    const content = withoutKeys(run.map((piece) => piece.element));
    if (!run[0]?.isInline) return content;
    return (
      <ScaledText {...props} style={style}>
        {content}
      </ScaledText>
    );
  };
  return withoutKeys(runs.map(draw));
}

/** Joins neighbouring texts, so that the spaces between them aren't trimmed. */
function joinTexts(children: ReactNode) {
  const joined: ReactNode[] = [];
  for (const child of Children.toArray(children)) {
    const text = extractTextFromChildren(child);
    const last = joined.at(-1);
    if (text === undefined) joined.push(child);
    else if (typeof last === 'string') joined[joined.length - 1] = last + text;
    else joined.push(text);
  }
  return joined;
}

function extractTextFromChildren(child: ReactNode): string | undefined {
  if (typeof child === 'string' || typeof child === 'number') return String(child);
  if (!isValidElement<TextProps>(child) || child.type !== Text) return undefined;
  return Children.toArray(child.props.children).map(extractTextFromChildren).join('');
}

const styles = StyleSheet.create({
  text: { flexShrink: 1 },
  list: { paddingLeft: 12 },
  item: { gap: 4 },
  itemAlone: { marginBottom: 4 },
  itemContent: { flexShrink: 1 },
  marker: { flexShrink: 0 },
});
