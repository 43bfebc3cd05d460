import { convertExifTimestampToDate } from './exif-date';

test.each([
  ['2024:05:01 07:30:00', new Date(2024, 4, 1, 7, 30)],
  ['2024:05:01T23:10:00', new Date(2024, 4, 1, 23, 10)],
  ['0000:00:00 00:00:00', undefined],
  ['', undefined],
])('the timestamp "%s" gives %p', (timestamp, date) =>
  expect(convertExifTimestampToDate(timestamp)).toEqual(date),
);
