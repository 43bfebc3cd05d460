import type { Meta, StoryObj } from '@storybook/react-native-web-vite';

import { Themed } from '../../gallery/Themed';
import { DSTypography } from '../../tokens/typography/styles';
import { DSText } from './DSText';
import type { ThemedTypographyName } from './text-style';

const meta = {
  title: 'Themed/DSText',
  component: DSText,
  parameters: { layout: 'fullscreen' },
  args: { typography: 'paragraphBody', children: 'Eat the rainbow' },
  decorators: [
    (Story) => (
      <Themed>
        <Story />
      </Themed>
    ),
  ],
} satisfies Meta<typeof DSText>;

export default meta;
type Story = StoryObj<typeof meta>;

export const Default: Story = {};

export const TypeStyles: Story = {
  render: () => (
    <>
      {(Object.keys(DSTypography) as ThemedTypographyName[]).map((name) => (
        <DSText key={name} typography={name}>
          {name}
        </DSText>
      ))}
    </>
  ),
};

export const WithMarkup: Story = {
  args: {
    isMarkdownEnabled: true,
    children:
      'Eat <bold>more <italic>plants</italic></bold>, <underline>not <strike>less</strike></underline>: <a href="https://kiv.test">read why</a>.<ol><li>Beans</li><li>Nuts</li></ol>',
  },
};
