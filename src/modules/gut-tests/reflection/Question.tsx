import { DSBorderRadius, DSColors, DSGrid, DSText } from 'design-system';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface Props {
  question: string;
  helperText?: string;
  answer?: string;
  /** The input for the answer. */
  children?: ReactNode;
}

export function Question({ question, helperText, answer, children }: Props) {
  return (
    <View style={styles.question}>
      <View>
        <DSText typography="p1Regular">{question}</DSText>
        {helperText ? (
          <DSText typography="p3Light" color="textTertiary">
            {helperText}
          </DSText>
        ) : null}
      </View>
      {answer ? (
        <View style={answerBubble}>
          <DSText typography="p2Regular">{answer}</DSText>
        </View>
      ) : null}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  question: { gap: DSGrid[16] },
  bubble: {
    alignSelf: 'flex-start',
    backgroundColor: DSColors.surfaceSecondary,
    borderRadius: DSBorderRadius[12],
    paddingHorizontal: DSGrid[16],
    paddingVertical: DSGrid[12],
  },
});

export const answerBubble = styles.bubble;
