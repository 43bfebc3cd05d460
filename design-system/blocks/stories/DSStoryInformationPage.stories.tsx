import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import importRecipeFromText from 'assets/images/import-recipes/import-recipe-from-text.png';
import { View } from 'react-native';

import { DSButton } from '../buttons/DSButton';
import { DSText } from '../text/DSText';
import { DSStoryInformationPage } from './DSStoryInformationPage';

const meta = {
  title: 'Stories/DSStoryInformationPage',
  component: DSStoryInformationPage,
  parameters: { layout: 'fullscreen' },
  args: {
    image: importRecipeFromText,
    miniTitle: 'Step 1',
    tagLineLabel: '5 min · Today',
    title: 'Write down what you ate today',
    secondMiniTitle: 'You can change it later',
    body: 'Every little helps: snacks and drinks count, too.',
    storyCustomBody: <DSText typography="p2Regular">A body of its own</DSText>,
    ctaLabel: 'Skip this step',
    bottomView: <DSButton variant="primary" size="xl" text="Begin" />,
  },
  decorators: [
    (Story) => (
      <View style={{ height: 800 }}>
        <Story />
      </View>
    ),
  ],
} satisfies Meta<typeof DSStoryInformationPage>;

export default meta;

export const Default: StoryObj<typeof meta> = {};
