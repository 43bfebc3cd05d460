import { StyleSheet, View } from 'react-native';

import { FadingPresence } from '../../motion/FadingPresence';
import { DSRow } from '../../base/DSRow';
import { DSText } from '../text/DSText';
import { DSColors } from '../tokens/colors';
import { DSBorderRadius, DSGrid } from '../tokens/spacing';
import { Touchable } from '../../base/Touchable';

export interface InputMessagesProps {
  hasText: boolean;
  error?: boolean;
  errorMessage?: string;
  successMessage?: string;
  contextMessage?: string;
  linkText?: string;
  onPressLink?: () => void;
}

/**
 * Shows messages below a field: an error or success message about its text, or otherwise a hint and a link.
 */
export function InputMessages({
  hasText,
  error = false,
  errorMessage,
  successMessage,
  contextMessage,
  linkText,
  onPressLink,
}: InputMessagesProps) {
  const hasResult = hasText && Boolean(errorMessage || successMessage);
  const resultColor = error ? 'failureDecorative' : 'successDecorative';

  return (
    <View aria-live="polite" style={styles.messages}>
      <FadingPresence
        isShown={hasResult}
        direction="up"
        style={[styles.result, { backgroundColor: DSColors[resultColor] }]}
      >
        <DSText typography="p3Light">{error ? errorMessage : successMessage}</DSText>
      </FadingPresence>
      {hasResult ? null : (
        <DSRow style={styles.context}>
          <DSText typography="p3Light" style={styles.contextMessage}>
            {contextMessage}
          </DSText>
          <Touchable
            accessible={Boolean(onPressLink)}
            accessibilityRole="link"
            hitSlop={DSGrid[12]}
            onPress={onPressLink}
          >
            {({ pressed }) => (
              <DSText typography="p3Light" color={pressed ? 'textLinkPressed' : 'textLinkActive'}>
                {linkText}
              </DSText>
            )}
          </Touchable>
        </DSRow>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  messages: { paddingTop: DSGrid[8] },
  result: {
    borderRadius: DSBorderRadius[4],
    justifyContent: 'center',
    minHeight: DSGrid[24],
    paddingLeft: DSGrid[8],
    width: '100%',
  },
  context: { alignItems: 'center', justifyContent: 'space-between', minHeight: DSGrid[24] },
  contextMessage: { flexShrink: 1 },
});
