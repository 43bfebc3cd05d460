import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { View } from 'react-native';

import { DSTypography, type TypographyName } from '../tokens/typography';
import { DSText } from './DSText';

const meta = {
  title: 'Texts/DSText',
  component: DSText,
  args: { typography: 'p2Light', children: 'Eat the rainbow' },
} satisfies Meta<typeof DSText>;

export default meta;
type Story = StoryObj<typeof meta>;

export const Default: Story = {};

export const TypeStyles: Story = {
  render: () => (
    <View>
      {(Object.keys(DSTypography) as TypographyName[]).map((typography) => (
        <DSText key={typography} typography={typography} numberOfLines={1}>
          {typography}
        </DSText>
      ))}
    </View>
  ),
};

export const Markup: Story = {
  args: {
    isMarkdownEnabled: true,
    children:
      'Plants feed your <bold>gut microbes</bold>, and they feed <italic>you</italic>. ' +
      '<a href="https://kiv.test">Read more</a> about <underline>fibre</underline> and <strike>diets</strike>:' +
      '<ul><li>Beans, peas and <bold>lentils</bold>, which you can add to nearly every soup</li><li>Nuts</li></ul>' +
      '<ol><li>Soak overnight</li><li>Boil for an hour</li></ol>',
  },
};
