import type { Meta, StoryObj } from '@storybook/react-native-web-vite';

import { CreamGround } from '../../gallery/CreamGround';
import { DSDishScore } from './DSDishScore';

const meta = {
  title: 'Scores/DSDishScore',
  component: DSDishScore,
  parameters: { layout: 'fullscreen' },
  args: { score: 60 },
  decorators: [CreamGround],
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
