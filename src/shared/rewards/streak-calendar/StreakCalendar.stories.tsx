import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { Showcase } from 'design-system/gallery/Showcase';

import { DayStatus, type StreakDay } from '~/domain/meal/meal-reward';

import { StreakCalendar } from './StreakCalendar';

const { Logged, Missed, Repairable, Repaired, TodayLogged, TodayEmpty, Empty } = DayStatus;
const week = (...statuses: DayStatus[]): StreakDay[] =>
  statuses.map((status, index) => ({ date: `2027-03-${String(8 + index).padStart(2, '0')}`, status }));

const meta = {
  title: 'Core loop/Streak calendar',
  component: StreakCalendar,
  args: { days: week(Logged, Missed, Repaired, Logged, TodayLogged, Empty, Empty), colour: 'yellow' },
} satisfies Meta<typeof StreakCalendar>;

export default meta;
type Story = StoryObj<typeof meta>;

export const Default: Story = { args: { shouldAnimate: true } };

export const Weeks: Story = {
  render: (args) => (
    <Showcase
      states={{
        'logged today': <StreakCalendar {...args} />,
        'in blue': <StreakCalendar {...args} colour="blue" />,
        'yesterday can be repaired': (
          <StreakCalendar
            {...args}
            days={week(Logged, Logged, Repairable, TodayEmpty, Empty, Empty, Empty)}
          />
        ),
      }}
    />
  ),
};
