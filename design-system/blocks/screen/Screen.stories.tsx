import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { View } from 'react-native';

import { DSButton } from '../buttons/DSButton';
import { TextInput } from '../inputs/TextInput';
import { DSText } from '../text/DSText';
import { Screen } from './Screen';

const meta = {
  title: 'Screens/Screen',
  component: Screen,
  parameters: { layout: 'fullscreen' },
  decorators: [
    (Story) => (
      <View style={{ height: 480 }}>
        <Story />
      </View>
    ),
  ],
} satisfies Meta<typeof Screen>;

export default meta;
type Story = StoryObj<typeof meta>;

export const Default: Story = {
  args: {
    isScrollable: true,
    header: <DSText typography="nantesH5Light">Edit recipe</DSText>,
    bottomStickyView: <DSButton variant="primary" size="xl" text="Save" />,
    children: (
      <>
        <TextInput label="Name" value="Hummus" reserveSpaceForError />
        <TextInput label="Servings" value="none" error="Enter a number" />
        {Array.from({ length: 20 }, (_, index) => (
          <DSText key={index} typography="p2Light">
            Soak the chickpeas overnight, then boil them for an hour.
          </DSText>
        ))}
      </>
    ),
  },
};
