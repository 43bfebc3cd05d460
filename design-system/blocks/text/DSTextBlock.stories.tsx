import type { Meta, StoryObj } from '@storybook/react-native-web-vite';

import { Showcase } from '../../gallery/Showcase';
import { DSTextBlock, DSTextBlockSizesTypographyMap, type TextBlockSize } from './DSTextBlock';

const sizes = Object.keys(DSTextBlockSizesTypographyMap) as TextBlockSize[];

const meta = {
  title: 'Texts/DSTextBlock',
  component: DSTextBlock,
  args: {
    size: 'L',
    label: 'Lunch',
    title: 'Hummus with roasted peppers',
    body: 'Rich in fibre, and ready in ten minutes.',
  },
  argTypes: { size: { control: 'select', options: sizes } },
} satisfies Meta<typeof DSTextBlock>;

export default meta;
type Story = StoryObj<typeof meta>;

export const Default: Story = {};

export const Sizes: Story = {
  render: (args) => (
    <Showcase
      states={Object.fromEntries(
        sizes.map((size) => [size, <DSTextBlock key={size} {...args} size={size} />]),
      )}
    />
  ),
};

export const States: Story = {
  render: (args) => (
    <Showcase
      states={{
        centred: <DSTextBlock {...args} isCentered />,
        'with markup': <DSTextBlock {...args} isMarkdownEnabled body="Rich in <bold>fibre</bold>." />,
        'one line of title': (
          <DSTextBlock {...args} titleNumberOfLines={1} title={`${args.title} and pitta`} />
        ),
        'no title': <DSTextBlock {...args} title={undefined} />,
      }}
    />
  ),
};
