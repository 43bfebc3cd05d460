import type { Meta, StoryObj } from '@storybook/react-native-web-vite';

import { Showcase } from '../../gallery/Showcase';
import { DSRow } from '../../base/DSRow';
import { DSColors } from '../tokens/colors';
import { DSSegmentedSwitch } from './DSSegmentedSwitch';

const meta = {
  title: 'Controls/DSSegmentedSwitch',
  component: DSSegmentedSwitch,
  args: { elements: [{ text: 'Weekly' }, { text: 'Monthly' }], backgroundVariant: 'grey' },
} satisfies Meta<typeof DSSegmentedSwitch>;

export default meta;
type Story = StoryObj<typeof meta>;

export const Default: Story = {};

export const States: Story = {
  render: (args) => (
    <Showcase
      states={{
        'white, with icons': (
          <DSRow style={{ backgroundColor: DSColors.surfaceSecondary, justifyContent: 'center', padding: 8 }}>
            <DSSegmentedSwitch
              {...args}
              size="L"
              backgroundVariant="white"
              elements={[
                { iconName: 'Search', accessibilityLabel: 'Search' },
                { iconName: 'Camera', accessibilityLabel: 'Take a photo' },
                { iconName: 'ScanBarcode', accessibilityLabel: 'Scan a barcode' },
              ]}
            />
          </DSRow>
        ),
        'none selected': <DSSegmentedSwitch {...args} initialIndex={-1} />,
        'long texts': (
          <DSSegmentedSwitch
            {...args}
            elements={[{ text: 'Yes, I have finished it' }, { text: 'Not yet, remind me later' }]}
          />
        ),
      }}
    />
  ),
};
