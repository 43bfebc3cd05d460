import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { DSRow } from '../../base/DSRow';
import { DSText } from '../text/DSText';
import { DSGrid } from '../tokens/spacing';

interface Props {
  isCompleted: boolean;
  inCompleteLabelTranslationString: string;
  thankYouTranslationString: string;
  rightView?: ReactNode;
}

/** Shows a question with buttons to answer it, or thanks once it is answered. */
export function FeedbackContent({
  isCompleted,
  inCompleteLabelTranslationString,
  thankYouTranslationString,
  rightView,
}: Props) {
  return (
    <DSRow style={styles.page}>
      <DSText typography="p3Light" aria-live="polite" style={styles.text}>
        {isCompleted ? thankYouTranslationString : inCompleteLabelTranslationString}
      </DSText>
      {rightView}
    </DSRow>
  );
}

const styles = StyleSheet.create({
  page: {
    alignItems: 'center',
    columnGap: DSGrid[8],
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    paddingBottom: DSGrid[24],
    paddingHorizontal: DSGrid[16],
    paddingTop: DSGrid[8],
    rowGap: DSGrid[8],
    width: '100%',
  },
  // If the buttons leave less than this for the text, they wrap below it.
  text: { flexBasis: '40%', flexGrow: 1, flexShrink: 1 },
});
