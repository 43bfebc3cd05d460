import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';

import { DSDateTimeWheel } from './DSDateTimeWheel';

const meta = {
  title: 'Controls/DSDateTimeWheel',
  component: DSDateTimeWheel,
  args: {
    date: new Date(2026, 2, 7, 8, 30),
    onDateChange: () => {},
    usesTwentyFourHourClock: true,
    formatDay: (day) => day.toDateString().slice(0, 10),
  },
  render: function Wheel(args) {
    const [date, setDate] = useState(args.date);
    return <DSDateTimeWheel {...args} date={date} onDateChange={setDate} />;
  },
} satisfies Meta<typeof DSDateTimeWheel>;

export default meta;
type Story = StoryObj<typeof meta>;

export const Default: Story = {};
export const TwelveHours: Story = { args: { usesTwentyFourHourClock: false, minuteInterval: 15 } };
export const TimeOnly: Story = { args: { mode: 'time' } };
