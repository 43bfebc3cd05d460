import type { ImageSourcePropType } from 'react-native';

import { OptionalTouchable } from '../utils/OptionalTouchable';
import type { AnnouncementButton } from './AnnouncementButtons';
import { VerticalAnnouncementL } from './VerticalAnnouncementL';
import { VerticalAnnouncementM } from './VerticalAnnouncementM';

interface CardTexts {
  label?: string;
  title?: string;
  text?: string;
  shouldUseTextColorInverse?: boolean;
  backgroundColor?: string;
  buttonRight?: AnnouncementButton;
}

export interface ContentL extends CardTexts {
  variant: 'l';
  image: { source: ImageSourcePropType; position?: 'top' | 'bottom' };
  buttonLeft: AnnouncementButton;
}

export interface ContentM extends CardTexts {
  variant: 'm';
  image: { source: ImageSourcePropType };
  buttonLeft?: AnnouncementButton;
}

export interface VerticalAnnouncementProps {
  content: ContentL | ContentM;
  onPress?: () => void;
  testID?: string;
  accessibilityLabel?: string;
  accessibilityHint?: string;
}

/** A tall card with a text, a picture and up to two buttons. */
export function VerticalAnnouncement({
  content,
  onPress,
  testID,
  accessibilityLabel,
  accessibilityHint,
}: VerticalAnnouncementProps) {
  return (
    // Controls can't contain other controls. If there are buttons inside, only the buttons are controls for
    // screen readers.
    <OptionalTouchable
      accessible={!content.buttonLeft}
      accessibilityLabel={accessibilityLabel}
      accessibilityHint={accessibilityHint}
      onPress={onPress}
      testID={testID}
    >
      {content.variant === 'l' ? (
        <VerticalAnnouncementL {...content} />
      ) : (
        <VerticalAnnouncementM {...content} />
      )}
    </OptionalTouchable>
  );
}
