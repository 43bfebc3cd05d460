import { useEffect, useEffectEvent, useState } from 'react';

import { afterInteractions } from '~/platform/deferred-work';

import { MoreFeedbackContent } from './MoreFeedbackContent';
import { RatingFeedbackContent } from './RatingFeedbackContent';
import { SlidingFrame } from './SlidingFrame';
import { ThumbsFeedbackOptions } from './thumbs-feedback-options';
import { TurningPages } from './TurningPages';

const TIME_UNTIL_SHOWN = 2000;

interface Props {
  /** Set this to true once the answer is saved. Until then, the question comes back after it was closed. */
  hasProvidedFeedback: boolean;
  onThumbsPressed: (option: ThumbsFeedbackOptions) => void;
  onFeedbackShown?: () => void;
  onFeedbackHidden?: () => void;
  onMoreFeedbackPress?: () => void;
  onMoreFeedbackDismissed?: () => void;
  inCompleteLabelTranslationString: string;
  thankYouTranslationString: string;
  helpUsTranslationString: string;
  giveFeedbackTranslationString: string;
  thumbsUpAccessibilityLabel: string;
  thumbsDownAccessibilityLabel: string;
  closeAccessibilityLabel: string;
}

/** Asks whether the member likes what is on the screen. After a thumbs down, asks for more feedback. */
export function DSFeedback({
  hasProvidedFeedback,
  onThumbsPressed,
  onFeedbackShown,
  onFeedbackHidden,
  onMoreFeedbackPress,
  onMoreFeedbackDismissed,
  inCompleteLabelTranslationString,
  thankYouTranslationString,
  helpUsTranslationString,
  giveFeedbackTranslationString,
  thumbsUpAccessibilityLabel,
  thumbsDownAccessibilityLabel,
  closeAccessibilityLabel,
}: Props) {
  const [isVisible, setIsVisible] = useState(false);
  const [pressedThumb, setPressedThumb] = useState<ThumbsFeedbackOptions>();

  const hide = () => {
    // The buttons can still be pressed while the question slides out.
    if (!isVisible) return;
    setIsVisible(false);
    onFeedbackHidden?.();
  };
  const hideOnceAnswered = useEffectEvent(hide);
  const showUnlessAnswered = useEffectEvent(() => {
    if (hasProvidedFeedback) return;
    setIsVisible(true);
    onFeedbackShown?.();
  });

  useEffect(() => {
    if (isVisible) return;
    const waiting = setTimeout(() => showUnlessAnswered(), TIME_UNTIL_SHOWN);
    return () => clearTimeout(waiting);
  }, [isVisible]);

  useEffect(() => {
    if (isVisible && hasProvidedFeedback) return afterInteractions(() => hideOnceAnswered());
  }, [isVisible, hasProvidedFeedback]);

  const answer = (option: ThumbsFeedbackOptions) => {
    if (!isVisible) return;
    setPressedThumb(option);
    onThumbsPressed(option);
    if (option === ThumbsFeedbackOptions.positive) hide();
  };

  return (
    <SlidingFrame isVisible={isVisible}>
      <TurningPages
        isTurned={pressedThumb === ThumbsFeedbackOptions.negative}
        first={
          <RatingFeedbackContent
            thumbsFeedbackOption={pressedThumb}
            onThumbsFeedbackOptionProvided={answer}
            inCompleteLabelTranslationString={inCompleteLabelTranslationString}
            thankYouTranslationString={thankYouTranslationString}
            thumbsUpAccessibilityLabel={thumbsUpAccessibilityLabel}
            thumbsDownAccessibilityLabel={thumbsDownAccessibilityLabel}
          />
        }
        second={
          <MoreFeedbackContent
            onMoreFeedbackPress={onMoreFeedbackPress}
            onMoreFeedbackDismissed={onMoreFeedbackDismissed}
            hide={hide}
            hasProvidedFeedback={hasProvidedFeedback}
            helpUsTranslationString={helpUsTranslationString}
            giveFeedbackTranslationString={giveFeedbackTranslationString}
            thankYouTranslationString={thankYouTranslationString}
            closeAccessibilityLabel={closeAccessibilityLabel}
          />
        }
      />
    </SlidingFrame>
  );
}
