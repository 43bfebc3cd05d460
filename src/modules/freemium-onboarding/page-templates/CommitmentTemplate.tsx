import { DSButton, DSGrid, DSText } from 'design-system';
import { useIsLowWindow } from 'design-system/base/use-is-low-window';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { PageFrame } from './PageFrame';
import { PageTitle } from './PageTitle';

interface Props {
  pageKey: string;
  /** An introduction above the title. */
  preText?: string;
  text: string;
  body: () => ReactNode;
  buttonText: string;
  /** Without it the page has no footer. */
  onPress?: () => unknown;
  isButtonDisabled?: boolean;
  accessibilityLabel?: string;
  accessibilityHint?: string;
}

/** A page on which the member commits to something. `body` renders the options. */
export function CommitmentTemplate({
  pageKey,
  preText,
  text,
  body,
  buttonText,
  onPress,
  isButtonDisabled = false,
  accessibilityLabel,
  accessibilityHint,
}: Props) {
  const { bottom } = useSafeAreaInsets();
  // In a low window, the margins are smaller, to make room for the options.
  const isLow = useIsLowWindow();
  const footer = onPress && (
    <DSButton
      variant="secondary"
      size="xl"
      text={buttonText}
      isDisabled={isButtonDisabled}
      accessibilityLabel={accessibilityLabel}
      accessibilityHint={accessibilityHint}
      onPress={onPress}
    />
  );
  return (
    <PageFrame
      key={pageKey}
      paddingTop={isLow ? DSGrid[16] : DSGrid[56]}
      contentStyle={[styles.content, { paddingBottom: Math.max(DSGrid[24], bottom) }]}
      footer={footer}
    >
      {preText ? (
        <DSText isMarkdownEnabled typography="p2Light" textAlign="center" style={styles.preText}>
          {preText}
        </DSText>
      ) : null}
      <PageTitle
        typography="nantesH3Light"
        textAlign="center"
        style={{ marginBottom: isLow ? DSGrid[24] : DSGrid[48] }}
      >
        {text}
      </PageTitle>
      {body()}
    </PageFrame>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', paddingHorizontal: DSGrid[24] },
  preText: { marginBottom: DSGrid[24] },
});
