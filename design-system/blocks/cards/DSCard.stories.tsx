import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import recipe from 'assets/images/import-recipes/import-recipe-from-url.png';

import { CreamGround } from '../../gallery/CreamGround';
import { DSText } from '../text/DSText';
import { DSCard } from './DSCard';

const meta = {
  title: 'Cards/DSCard',
  component: DSCard,
  parameters: { layout: 'fullscreen' },
  args: { title: 'Import a recipe', body: 'From any <bold>web page</bold> with ingredients and steps.' },
  decorators: [CreamGround],
} satisfies Meta<typeof DSCard>;

export default meta;
type Story = StoryObj<typeof meta>;

export const Default: Story = { args: { imageSource: recipe, onPress: () => {} } };

const ingredients = (
  <DSText typography="p2Light" style={{ padding: 16, paddingTop: 0 }}>
    Chickpeas, tahini, lemon, garlic and a little olive oil
  </DSText>
);

export const States: Story = {
  render: (args) => (
    <>
      <DSCard {...args} label="Lunch" body={undefined} collapsible>
        {ingredients}
      </DSCard>
      <DSCard {...args} label="Lunch" body={undefined} collapsible isOpened>
        {ingredients}
      </DSCard>
      <DSCard
        {...args}
        rightIconButton={{ variant: 'tertiary', iconName: 'CloseSmall', accessibilityLabel: 'Remove' }}
      />
      <DSCard {...args} rightIcon={{ name: 'ArrowRightSmallCentreAligned', size: 's' }} onPress={() => {}} />
      <DSCard {...args} imageSource={recipe} collapsible isDisabled>
        {ingredients}
      </DSCard>
    </>
  ),
};
