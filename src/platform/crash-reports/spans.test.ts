import { getKivActiveSpan, getFinishedSpans, startKivSpan, stopKivActiveSpan, trace } from './spans';

const sentSince = (start: number) =>
  getFinishedSpans()
    .slice(start)
    .map((span) => span.name);

it('stopping a span also ends all spans that were opened after it; an unknown name ends all open spans', () => {
  const meal = startKivSpan('meal');
  const photo = startKivSpan('photo');
  expect([meal.parent, photo.parent, photo.traceId]).toEqual([undefined, meal, meal.traceId]);
  startKivSpan('upload');

  stopKivActiveSpan('photo');
  expect(sentSince(0)).toEqual(['photo', 'upload']);
  expect(getKivActiveSpan()).toBe(meal);

  startKivSpan('result');
  stopKivActiveSpan('never started');
  expect(sentSince(2)).toEqual(['meal', 'result']);
  expect(getKivActiveSpan()).toBeUndefined();
});

it('a trace with a parent is only recorded if the parent is running', () => {
  const before = getFinishedSpans().length;
  trace({ name: 'orphan', status: 'start', parentName: 'start' });
  trace({ name: 'orphan', status: 'stop' });
  trace({ name: 'start', status: 'start' });
  trace({ name: 'sign-in', status: 'start', parentName: 'start' });
  trace({ name: 'sign-in', status: 'start', parentName: 'start' });
  trace({ name: 'sign-in', status: 'stop' });
  trace({ name: 'start', status: 'stop' });
  expect(sentSince(before)).toEqual(['sign-in', 'start']);
  expect(getFinishedSpans().at(-2)?.parent?.name).toBe('start');
});
