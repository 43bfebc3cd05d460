import { useEffect, useEffectEvent, useState } from 'react';

import { afterInteractions } from '~/platform/deferred-work';

import { MoreFeedbackContent } from './MoreFeedbackContent';
import { RatingFeedbackContent } from './RatingFeedbackContent';
import { SlidingFrame } from './SlidingFrame';
import { ThumbsFeedbackOptions } from './thumbs-feedback-options';
import { TurningPages } from './TurningPages';

const TIME_UNTIL_SHOWN = 2000;

interface Props {
  /** The owner's record of the answer: until it is true the widget comes back. */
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

/** Asks by itself how the member likes what is on screen, and after a thumbs down for more. */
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
    // It can still be pressed while it leaves.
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
