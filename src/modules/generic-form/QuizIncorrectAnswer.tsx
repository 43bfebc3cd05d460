import { DSBorderRadius, DSColors, DSGrid, DSRenderHtml, Touchable } from 'design-system';
import { StyleSheet, View } from 'react-native';

import type { FormErrorMessage } from '~/services/forms/types';
import type { AppModalContentProps } from '~/shared/app-modal/modal-requests';

declare module '~/shared/app-modal/modal-requests' {
  interface AppModalInputs {
    QUIZ_INCORRECT_ANSWER: Required<Omit<FormErrorMessage, 'label'>>;
  }
}

/** Explains why an answer to a quiz is wrong. The question stays open behind it. */
export const QuizIncorrectAnswer = ({
  title,
  body,
  cta,
  onClose,
}: AppModalContentProps<'QUIZ_INCORRECT_ANSWER'>) => (
  <View style={styles.content}>
    <DSRenderHtml typography="nantesH4Light" color="textFailure" accessibilityRole="header">
      {title}
    </DSRenderHtml>
    <DSRenderHtml typography="p2Light" color="textFailure">
      {body}
    </DSRenderHtml>
    <Touchable
      accessibilityRole="button"
      accessibilityHint={cta.accessibilityHint}
      onPress={onClose}
      style={styles.button}
    >
      <DSRenderHtml typography="p1Regular" color="textInverse" textAlign="center">
        {cta.text}
      </DSRenderHtml>
    </Touchable>
  </View>
);

const styles = StyleSheet.create({
  button: {
    backgroundColor: DSColors.failureUI,
    borderRadius: DSBorderRadius[8],
    justifyContent: 'center',
    marginTop: DSGrid[16],
    minHeight: 56,
    padding: DSGrid[12],
  },
  content: { gap: DSGrid[8], paddingBottom: DSGrid[16], paddingTop: DSGrid[24] },
});
