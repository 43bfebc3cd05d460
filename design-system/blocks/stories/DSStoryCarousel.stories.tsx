import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import importRecipeFromImage from 'assets/images/import-recipes/import-recipe-from-image.png';
import { View } from 'react-native';

import { DSButton } from '../buttons/DSButton';
import { DSStoryCarousel, type StoryPage } from './DSStoryCarousel';
import { DSStoryInformationPage } from './DSStoryInformationPage';

const pageOf = (title: string) => (
  <DSStoryInformationPage
    image={importRecipeFromImage}
    tagLineLabel="2 min · Today"
    title={title}
    body="You will need your test kit, a glass of warm water and about ten quiet minutes."
  />
);

const pages: StoryPage[] = [
  {
    page: pageOf('Prepare for your test'),
    colorMode: 'Light',
    showArrows: true,
    bottomActions: { text: 'See the recipe', score: 72, onPress: () => {} },
  },
  { page: pageOf('Warm up your hands'), colorMode: 'Light', showArrows: true },
  { page: pageOf('Rest for a while after the test'), colorMode: 'LightGrey', progressBarText: '2 of 3 done' },
  {
    page: (
      <DSStoryInformationPage
        miniTitle="All done"
        title="Well done"
        ctaLabel="Something went wrong"
        ctaOnPress={() => {}}
        bottomView={<DSButton variant="primary" size="xl" text="Confirm" />}
      />
    ),
    colorMode: 'LightGrey',
  },
];

const meta = {
  title: 'Stories/DSStoryCarousel',
  component: DSStoryCarousel,
  parameters: { layout: 'fullscreen' },
  args: { pages, onPressClose: () => {} },
  decorators: [
    (Story) => (
      <View style={{ height: 700 }}>
        <Story />
      </View>
    ),
  ],
} satisfies Meta<typeof DSStoryCarousel>;

export default meta;
type Story = StoryObj<typeof meta>;

export const Default: Story = {};

export const ThirdPageFirst: Story = { args: { initialIndex: 2 } };

export const LastPageFirst: Story = { args: { initialIndex: 3 } };

export const OnePage: Story = { args: { pages: pages.slice(3) } };
