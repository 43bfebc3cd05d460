import { DSColumn, DSGrid, DSRow, DSText } from 'design-system';
import type { MarkedToken, Token, Tokens } from 'marked';
import { useMemo, type ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

import { toAddress } from '../../posts/split-text';
import { WrittenLink } from '../../WrittenLink';
import { markOf, readFormatting } from './read-formatting';

type Look = Pick<ComponentProps<typeof DSText>, 'typography' | 'isItalic'>;

const HEADINGS = [
  'lotaH1Light',
  'lotaH2Light',
  'lotaH3Light',
  'lotaH4Light',
  'lotaH5Light',
  'lotaH6Light',
] as const;

/** A message with its headings, lists, links and stresses. */
export function MessageText({ text }: { text: string }) {
  const tokens = useMemo(() => readFormatting(text), [text]);
  return (
    <DSColumn style={styles.blocks}>
      <Blocks tokens={tokens} />
    </DSColumn>
  );
}

const Blocks = ({ tokens }: { tokens: Token[] }) =>
  (tokens as MarkedToken[]).map((token, place) => {
    switch (token.type) {
      case 'heading':
        return <Line key={place} typography={HEADINGS[token.depth - 1]!} tokens={token.tokens} />;
      case 'list':
        return token.items.map((item, number) => (
          <DSRow key={`${place}-${number}`} style={styles.item}>
            <DSText typography="p2Light">{markOf(item) ?? '•'}</DSText>
            <DSColumn style={styles.itemText}>
              <Blocks tokens={item.tokens} />
            </DSColumn>
          </DSRow>
        ));
      case 'space':
        return null;
      default:
        return (
          <Line key={place} typography="p2Light" tokens={('tokens' in token && token.tokens) || [token]} />
        );
    }
  });

/** A run of text with the runs in it that look otherwise. */
const Line = ({ tokens, ...look }: Look & { tokens: Token[] }) => (
  <DSText {...look}>
    {(tokens as MarkedToken[]).map((token, place) => {
      switch (token.type) {
        case 'strong': {
          const typography = look.typography === 'p2Light' ? 'p2Regular' : look.typography;
          return <Line key={place} {...look} typography={typography} tokens={token.tokens} />;
        }
        case 'em':
          return <Line key={place} {...look} isItalic tokens={token.tokens} />;
        case 'link':
          return isOpened(token.href) ? (
            <WrittenLink key={place} {...look} address={toAddress(token.href)}>
              {nameOf(token)}
            </WrittenLink>
          ) : (
            token.raw
          );
        case 'br':
          return '\n';
        case 'escape':
        case 'text':
          return token.text;
        default:
          return token.raw;
      }
    })}
  </DSText>
);

/** Others could start something within an app, and show any name for it. */
const isOpened = (address: string) => /^(https?:\/\/|www\.|mailto:)/i.test(address);

/** Also with letters that nobody sees, or another sign for its point. */
const readsAsAddress = (text: string) =>
  /[\p{L}\p{N}][.。][\p{L}\p{N}]/u.test(text.normalize('NFKC').replace(/\p{Cf}/gu, ''));

/** What reads as an address is always the one that opens. */
const nameOf = ({ raw, text, href }: Tokens.Link) =>
  text === '' || (raw !== text && readsAsAddress(text)) ? href : text;

const styles = StyleSheet.create({
  blocks: { gap: DSGrid[8] },
  item: { gap: DSGrid[8] },
  itemText: { flexShrink: 1 },
});
