import { DSButton, DSGrid, DSText } from 'design-system';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { PageFrame } from './PageFrame';
import { PageTitle } from './PageTitle';

interface Props {
  pageKey: string;
  /** Leads up to the title. */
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

/** A page for a promise; what can be promised is the caller's. */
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
      paddingTop={DSGrid[56]}
      contentStyle={[styles.content, { paddingBottom: Math.max(DSGrid[24], bottom) }]}
      footer={footer}
    >
      {preText ? (
        <DSText isMarkdownEnabled typography="p2Light" textAlign="center" style={styles.preText}>
          {preText}
        </DSText>
      ) : null}
      <PageTitle typography="nantesH3Light" textAlign="center" style={styles.text}>
        {text}
      </PageTitle>
      {body()}
    </PageFrame>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', paddingHorizontal: DSGrid[24] },
  preText: { marginBottom: DSGrid[24] },
  text: { marginBottom: DSGrid[48] },
});
