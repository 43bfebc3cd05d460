// A test lives on an ordinary Wednesday morning, from which time goes on as usual, and where the sample members are,
// whenever and wherever it is run. TEST_DAY (yyyy-mm-dd) and TEST_PLACE (a time zone) name others, to try all tests there.
process.env.TZ = process.env.TEST_PLACE ?? 'UTC';

/** In milliseconds. */
export const morning = new Date(`${process.env.TEST_DAY ?? '2027-01-13'}T09:00`).getTime();

/** Puts the clock of whatever runs this ahead, or back: of Node, or of a page. */
export function moveClock(by: number) {
  const { now } = Date;
  Date.now = () => now() + by;
  globalThis.Date = new Proxy(Date, {
    construct: (RealDate, given, NewTarget) =>
      Reflect.construct(RealDate, given.length > 0 ? given : [RealDate.now()], NewTarget),
  });
}
