import { PrettyDisplayTime } from './display-time';

let mockTwentyFourHours = false;
jest.mock('~/platform/locale', () => ({
  ...jest.requireActual('~/platform/locale'),
  usesTwentyFourHourClock: () => mockTwentyFourHours,
}));

it('shows the time in the phone’s time zone and format', () => {
  const times = ['2025-03-04T21:30:00', new Date(2025, 2, 4, 9, 5), '2025-03-04'];
  expect(times.map(PrettyDisplayTime)).toEqual(['9:30 PM', '9:05 AM', '12:00 AM']);
  mockTwentyFourHours = true;
  expect(times.map(PrettyDisplayTime)).toEqual(['21:30', '9:05', '0:00']);
});
