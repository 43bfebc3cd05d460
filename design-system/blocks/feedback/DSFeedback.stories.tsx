import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';
import { View } from 'react-native';

import { DSFeedback } from './DSFeedback';
import { ThumbsFeedbackOptions } from './thumbs-feedback-options';

const meta = {
  title: 'Messages/DSFeedback',
  component: DSFeedback,
  parameters: { layout: 'fullscreen' },
  args: {
    hasProvidedFeedback: false,
    onThumbsPressed: () => {},
    inCompleteLabelTranslationString: 'Is this score helpful?',
    thankYouTranslationString: 'Thank you for your feedback',
    helpUsTranslationString: 'Help us do better',
    giveFeedbackTranslationString: 'Tell us more',
    thumbsUpAccessibilityLabel: 'Helpful',
    thumbsDownAccessibilityLabel: 'Not helpful',
    closeAccessibilityLabel: 'Close',
  },
  decorators: [
    (Story) => (
      <View style={{ height: 300, overflow: 'hidden' }}>
        <Story />
      </View>
    ),
  ],
} satisfies Meta<typeof DSFeedback>;

export default meta;

/** The question appears after two seconds. */
export const Default: StoryObj<typeof meta> = {
  render: function Rated(args) {
    const [hasProvidedFeedback, setHasProvidedFeedback] = useState(args.hasProvidedFeedback);
    return (
      <DSFeedback
        {...args}
        hasProvidedFeedback={hasProvidedFeedback}
        onThumbsPressed={(option) => setHasProvidedFeedback(option === ThumbsFeedbackOptions.positive)}
        onMoreFeedbackPress={() => setHasProvidedFeedback(true)}
      />
    );
  },
};
