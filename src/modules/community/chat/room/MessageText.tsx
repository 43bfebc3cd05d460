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

/** Shows a message with its headings, lists, links, and bold or italic text. */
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

/** Shows a line of text with its links and its bold or italic parts. */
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

/** Whether an address becomes a link. Others, such as `kiv://log-out`, could trigger something in an app. */
const isOpened = (address: string) => /^(https?:\/\/|www\.|mailto:)/i.test(address);

/** Whether a text looks like a web address, even if it contains invisible characters or an unusual dot. */
const readsAsAddress = (text: string) =>
  /[\p{L}\p{N}][.。][\p{L}\p{N}]/u.test(text.normalize('NFKC').replace(/\p{Cf}/gu, ''));

/**
 * Returns the text that a link shows. If a link's name looks like an address, returns the real address,
 * because the name could pretend to lead elsewhere.
 */
const nameOf = ({ raw, text, href }: Tokens.Link) =>
  text === '' || (raw !== text && readsAsAddress(text)) ? href : text;

const styles = StyleSheet.create({
  blocks: { gap: DSGrid[8] },
  item: { gap: DSGrid[8] },
  itemText: { flexShrink: 1 },
});
