import { fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';

import { DSDateTimeWheel } from './DSDateTimeWheel';

const write = (date: Date) => date.toString().slice(4, 21);

function Wheel({ usesTwentyFourHourClock }: { usesTwentyFourHourClock: boolean }) {
  const [date, setDate] = useState(new Date(2026, 2, 1, 12, 37));
  return (
    <>
      <output>{write(date)}</output>
      <DSDateTimeWheel
        date={date}
        onDateChange={setDate}
        minuteInterval={15}
        usesTwentyFourHourClock={usesTwentyFourHourClock}
        formatDay={(day) => day.toDateString()}
      />
    </>
  );
}

it.each([
  [false, 'Day', 'ArrowUp', 'Feb 28 2026 12:37'],
  [false, 'Hour', 'ArrowDown', 'Mar 01 2026 13:37'],
  [false, 'AM or PM', 'ArrowUp', 'Mar 01 2026 00:37'],
  [true, 'Hour', 'ArrowUp', 'Mar 01 2026 11:37'],
  [true, 'Minute', 'ArrowDown', 'Mar 01 2026 12:45'],
])('24-hour clock: %s. In the column “%s”, %s gives %s', (usesTwentyFourHourClock, column, key, expected) => {
  render(<Wheel usesTwentyFourHourClock={usesTwentyFourHourClock} />);
  fireEvent.keyDown(screen.getByLabelText(column), { key });
  expect(screen.getByRole('status').textContent).toBe(expected);
});
