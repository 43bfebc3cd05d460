import { StyleSheet } from 'react-native';

import { DSButton } from '../buttons/DSButton';
import { DSIcon } from '../icon/DSIcon';
import { DSRow } from '../../base/DSRow';
import { DSGrid } from '../tokens/spacing';
import { touchSlopOf } from '../../base/touch-slop';
import { Touchable } from '../../base/Touchable';
import { FeedbackContent } from './FeedbackContent';

interface Props {
  onMoreFeedbackPress?: () => void;
  onMoreFeedbackDismissed?: () => void;
  hide: () => void;
  hasProvidedFeedback: boolean;
  helpUsTranslationString: string;
  giveFeedbackTranslationString: string;
  thankYouTranslationString: string;
  closeAccessibilityLabel: string;
}

export function MoreFeedbackContent({
  onMoreFeedbackPress,
  onMoreFeedbackDismissed,
  hide,
  hasProvidedFeedback,
  helpUsTranslationString,
  giveFeedbackTranslationString,
  thankYouTranslationString,
  closeAccessibilityLabel,
}: Props) {
  const handlePress = () => {
    onMoreFeedbackPress?.();
    hide();
  };
  const dismiss = () => {
    onMoreFeedbackDismissed?.();
    hide();
  };
  return (
    <FeedbackContent
      isCompleted={hasProvidedFeedback}
      inCompleteLabelTranslationString={helpUsTranslationString}
      thankYouTranslationString={thankYouTranslationString}
      rightView={
        hasProvidedFeedback ? null : (
          <DSRow style={styles.answers}>
            <DSButton
              variant="primary"
              size="s"
              text={giveFeedbackTranslationString}
              shouldFitContainer={false}
              onPress={handlePress}
            />
            <Touchable
              accessibilityRole="button"
              accessibilityLabel={closeAccessibilityLabel}
              hitSlop={{ ...closeSlop, left: DSGrid[8] }}
              onPress={dismiss}
            >
              <DSIcon name="CloseSmall" size="s" />
            </Touchable>
          </DSRow>
        )
      }
    />
  );
}

const slop = touchSlopOf(DSGrid[16]);
const closeSlop = { top: slop, bottom: slop, right: slop };

const styles = StyleSheet.create({
  answers: {
    alignItems: 'center',
    flexShrink: 1,
    gap: DSGrid[8],
    justifyContent: 'flex-end',
    marginLeft: 'auto',
  },
});
