import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { DSRow } from '../../base/DSRow';
import { DSText } from '../text/DSText';
import { DSColors } from '../tokens/colors';
import { DSBorderRadius, DSGrid } from '../tokens/spacing';
import { DSRotatingLoader } from '../visuals/DSRotatingLoader';
import { MessageQuote, type Quote } from './MessageQuote';

interface Props {
  /** The member's own message. */
  isSelf: boolean;
  children?: ReactNode;
  headerText?: string;
  /** Beside other people's messages. */
  avatar?: ReactNode;
  quote?: Quote;
  footer?: ReactNode;
  isLoading?: boolean;
}

/** A bubble of a chat. */
export const DSMessage = memo(function DSMessage({
  isSelf,
  children,
  headerText,
  avatar,
  quote,
  footer,
  isLoading = false,
}: Props) {
  return (
    <View>
      {headerText ? (
        <DSText typography="p4Light" textAlign="center" style={styles.header}>
          {headerText}
        </DSText>
      ) : null}
      <DSRow style={[styles.row, isSelf ? styles.ownRow : styles.othersRow]}>
        {avatar && !isSelf ? <View style={styles.avatar}>{avatar}</View> : null}
        <View style={[styles.bubble, isSelf ? styles.ownBubble : styles.othersBubble]}>
          <View style={styles.content}>
            {quote ? <MessageQuote {...quote} isSelf={isSelf} /> : null}
            <View style={styles.children}>{children}</View>
            {isLoading ? (
              <View style={styles.loading}>
                <DSRotatingLoader color={isSelf ? 'textInverse' : 'textPrimary'} />
              </View>
            ) : null}
          </View>
          {footer}
        </View>
      </DSRow>
    </View>
  );
});

const styles = StyleSheet.create({
  header: { marginBottom: DSGrid[24], marginTop: DSGrid[12] },
  row: { alignItems: 'flex-end', marginHorizontal: DSGrid[16] },
  ownRow: { justifyContent: 'flex-end', paddingLeft: DSGrid[32] },
  othersRow: { justifyContent: 'flex-start', paddingRight: DSGrid[32] },
  avatar: { marginRight: DSGrid[8] },
  bubble: { borderRadius: DSBorderRadius[16], flexShrink: 1, overflow: 'hidden' },
  ownBubble: { backgroundColor: DSColors.secondaryBrandDefault },
  othersBubble: { backgroundColor: DSColors.surfacePrimary },
  content: { paddingHorizontal: DSGrid[12], paddingVertical: DSGrid[8] },
  children: { marginVertical: DSGrid[4] },
  loading: { paddingHorizontal: DSGrid[4], paddingVertical: DSGrid[6] },
});
