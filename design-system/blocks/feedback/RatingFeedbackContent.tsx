import { DSRoundButton } from '../buttons/DSRoundButton';
import { DSRow } from '../../base/DSRow';
import { DSGrid } from '../tokens/spacing';
import { FeedbackContent } from './FeedbackContent';
import { ThumbsFeedbackOptions } from './thumbs-feedback-options';

interface Props {
  thumbsFeedbackOption?: ThumbsFeedbackOptions;
  onThumbsFeedbackOptionProvided: (option: ThumbsFeedbackOptions) => void;
  inCompleteLabelTranslationString: string;
  thankYouTranslationString: string;
  thumbsUpAccessibilityLabel: string;
  thumbsDownAccessibilityLabel: string;
}

export function RatingFeedbackContent({
  thumbsFeedbackOption,
  onThumbsFeedbackOptionProvided,
  thumbsUpAccessibilityLabel,
  thumbsDownAccessibilityLabel,
  ...texts
}: Props) {
  return (
    <FeedbackContent
      {...texts}
      isCompleted={thumbsFeedbackOption === ThumbsFeedbackOptions.positive}
      rightView={
        <DSRow style={{ gap: DSGrid[8] }}>
          <DSRoundButton
            variant="quinary"
            size="l"
            iconName="ThumbsUp"
            accessibilityLabel={thumbsUpAccessibilityLabel}
            onPress={() => onThumbsFeedbackOptionProvided(ThumbsFeedbackOptions.positive)}
          />
          <DSRoundButton
            variant="quinary"
            size="l"
            iconName="ThumbsDown"
            accessibilityLabel={thumbsDownAccessibilityLabel}
            onPress={() => onThumbsFeedbackOptionProvided(ThumbsFeedbackOptions.negative)}
          />
        </DSRow>
      }
    />
  );
}
