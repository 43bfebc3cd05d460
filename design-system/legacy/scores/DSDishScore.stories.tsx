import type { Meta, StoryObj } from '@storybook/react-native-web-vite';

import { DSColumn } from '../layout/DSColumn';
import { DSColors } from '../tokens/colors';
import { DSDishScore } from './DSDishScore';

const meta = {
  title: 'Scores/DSDishScore',
  component: DSDishScore,
  parameters: { layout: 'fullscreen' },
  args: { score: 60 },
  decorators: [
    (Story) => (
      <DSColumn style={{ backgroundColor: DSColors.surfaceSecondary, gap: 16, padding: 16 }}>
        <Story />
      </DSColumn>
    ),
  ],
} satisfies Meta<typeof DSDishScore>;

export default meta;
type Story = StoryObj<typeof meta>;

export const Default: Story = {};

export const States: Story = {
  render: () => (
    <>
      <DSDishScore score={30} />
      <DSDishScore />
      <DSDishScore hasNothingToScore />
    </>
  ),
};
