import { DSAccordion, DSGrid, DSIcon, DSText } from 'design-system';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface Props {
  viewKey: string;
  spokenHint?: string;
  errorMessage?: string;
  children: ReactNode;
}

/** Shows a hint for screen readers above the choices of a question, and an error message below them. */
export function QuestionFrame({ viewKey, spokenHint, errorMessage, children }: Props) {
  return (
    <View>
      {spokenHint ? <DSText typography="p1Regular">{spokenHint}</DSText> : null}
      {children}
      <DSAccordion isExpanded={Boolean(errorMessage)} viewKey={viewKey}>
        {errorMessage ? (
          <View role="alert" style={styles.error}>
            <DSIcon name="Warning" size="m" color="textFailure" />
            <DSText typography="p2Regular" color="textFailure" style={styles.message}>
              {errorMessage}
            </DSText>
          </View>
        ) : null}
      </DSAccordion>
    </View>
  );
}

const styles = StyleSheet.create({
  error: { alignItems: 'center', flexDirection: 'row', gap: DSGrid[8], paddingTop: DSGrid[16] },
  message: { flex: 1 },
});
