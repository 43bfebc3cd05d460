import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { DSRow } from '../../base/DSRow';
import { Touchable } from '../../base/Touchable';
import { DSText } from '../text/DSText';
import { colorPalette, DSColors } from '../tokens/colors';
import { DSBorderRadius, DSGrid } from '../tokens/spacing';
import { DSRotatingLoader } from '../visuals/DSRotatingLoader';
import { MessageQuote, type Quote } from './MessageQuote';

interface Props {
  /** Whether the message is the member's own. */
  isSelf: boolean;
  children?: ReactNode;
  headerText?: string;
  /** Only shown beside other people's messages. */
  avatar?: ReactNode;
  quote?: Quote;
  footer?: ReactNode;
  isLoading?: boolean;
  /**
   * If true, the member's own messages have a light background instead of a dark one. Those of others get a
   * border.
   */
  isLight?: boolean;
  /** Called on a press and on a long press. */
  onPress?: () => void;
  accessibilityHint?: string;
}

/** A message in a chat. */
export const DSMessage = memo(function DSMessage({
  isSelf,
  children,
  headerText,
  avatar,
  quote,
  footer,
  isLoading = false,
  isLight = false,
  onPress,
  accessibilityHint,
}: Props) {
  const isDark = isSelf && !isLight;
  const look = [
    styles.bubble,
    isDark ? styles.darkBubble : isSelf ? styles.ownBubble : styles.othersBubble,
    isLight && !isSelf && styles.linedBubble,
  ];
  const bubble = (
    <>
      <View style={styles.content}>
        {quote ? <MessageQuote {...quote} isDark={isDark} /> : null}
        <View style={styles.children}>{children}</View>
        {isLoading ? (
          <View style={styles.loading}>
            <DSRotatingLoader color={isDark ? 'textInverse' : 'textPrimary'} />
          </View>
        ) : null}
      </View>
      {footer}
    </>
  );
  return (
    <View>
      {headerText ? (
        <DSText typography="p4Light" textAlign="center" style={styles.header}>
          {headerText}
        </DSText>
      ) : null}
      <DSRow style={[styles.row, isSelf ? styles.ownRow : styles.othersRow]}>
        {avatar && !isSelf ? <View style={styles.avatar}>{avatar}</View> : null}
        {onPress ? (
          <Touchable
            role="group"
            accessibilityHint={accessibilityHint}
            onPress={onPress}
            onLongPress={onPress}
            style={look}
          >
            {bubble}
          </Touchable>
        ) : (
          <View style={look}>{bubble}</View>
        )}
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
  darkBubble: { backgroundColor: DSColors.secondaryBrandDefault },
  ownBubble: { backgroundColor: colorPalette.decorative.orange[100] },
  othersBubble: { backgroundColor: DSColors.surfacePrimary },
  linedBubble: { borderColor: DSColors.borderSecondary, borderWidth: 1 },
  content: { paddingHorizontal: DSGrid[12], paddingVertical: DSGrid[8] },
  children: { marginVertical: DSGrid[4] },
  loading: { paddingHorizontal: DSGrid[4], paddingVertical: DSGrid[6] },
});
