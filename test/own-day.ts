// All tests start on a Wednesday morning in UTC, no matter when and where they are run. From then on, time
// passes as usual. Set TEST_DAY (yyyy-mm-dd) or TEST_PLACE (a time zone) to run them on another day or in
// another place.
process.env.TZ = process.env.TEST_PLACE ?? 'UTC';

/** In milliseconds. */
export const morning = new Date(`${process.env.TEST_DAY ?? '2027-01-13'}T09:00`).getTime();

/** Moves the clock by this many milliseconds, in Node or in a web page. */
export function moveClock(by: number) {
  const { now } = Date;
  Date.now = () => now() + by;
  globalThis.Date = new Proxy(Date, {
    construct: (RealDate, given, NewTarget) =>
      Reflect.construct(RealDate, given.length > 0 ? given : [RealDate.now()], NewTarget),
  });
}
