import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import avocado from 'assets/images/food/avocado.webp';

import { Showcase } from '../../gallery/Showcase';
import { DSButton } from '../buttons/DSButton';
import { DSText } from '../text/DSText';
import { DSListItem } from './DSListItem';

const meta = {
  title: 'Lists/DSListItem',
  component: DSListItem,
  parameters: { layout: 'fullscreen' },
  args: {
    title: 'Avocado',
    subtitle: '1 medium',
    source: avocado,
    score: 92,
    scoreConfidence: 'high',
    onPress: () => {},
  },
} satisfies Meta<typeof DSListItem>;

export default meta;
type Story = StoryObj<typeof meta>;

export const Default: Story = {};

export const States: Story = {
  render: (args) => (
    <Showcase
      states={{
        'meal impact': <DSListItem {...args} mealImpactScore={5} />,
        'meal impact alone': <DSListItem {...args} subtitle={undefined} mealImpactScore={-3} />,
        'long texts, without a picture': (
          <DSListItem
            {...args}
            source={undefined}
            scoreConfidence="low"
            title="Wholemeal bread with sunflower seeds, baked at home over night, with butter"
            subtitle="2 thick slices of 60 grams each, toasted"
            mealImpactScore={-12}
          />
        ),
        'opens, and has actions': (
          <DSListItem
            {...args}
            swipeableActions={[
              { icon: 'Swap', accessibilityLabel: 'Swap', onPress: () => {} },
              { icon: 'Bin', accessibilityLabel: 'Delete', onPress: () => {} },
            ]}
          >
            <DSText typography="p3Light" style={{ padding: 16 }}>
              Rich in fibre and in good fats.
            </DSText>
          </DSListItem>
        ),
        'right item': (
          <DSListItem
            {...args}
            score={0}
            rightItem={<DSButton variant="tertiary" size="s" text="Add" shouldFitContainer={false} />}
          />
        ),
        community: (
          <DSListItem
            {...args}
            look="community"
            label="Kitchen club"
            title="Ann answered you"
            subtitle="I had them twice this week"
            score={undefined}
            scoreConfidence={undefined}
            rightItem={<DSText typography="p4Light">2 h</DSText>}
          />
        ),
        loading: <DSListItem {...args} isLoading />,
      }}
    />
  ),
};
