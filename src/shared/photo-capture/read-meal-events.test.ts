import { readMealEvents } from './read-meal-events';

const NOT_IDENTIFIED = 'Unidentified meal';

/** Passes the events to the reader. Returns each call of the listener as a line. */
function hear(...events: [name: string, data?: string][]) {
  const heard: string[] = [];
  const note = (what: string) => (value: unknown) =>
    void heard.push(`${what} ${value instanceof Error ? value.name : JSON.stringify(value)}`);
  const { onEvent, onEnd } = readMealEvents(
    { onTitleReceived: note('title'), onIngredientsReceived: note('meal'), onError: note('error') },
    () => heard.push('closed'),
  );
  for (const [name, data = ''] of events) {
    if (name === 'end') onEnd();
    else onEvent({ name, data });
  }
  return heard;
}

it.each<[string, [string, string?][], string[]]>([
  [
    'names the meal once, then tells what is in it',
    [
      ['title', 'Soup'],
      ['title', 'Stew'],
      ['meal', '{"id":"1"}'],
    ],
    ['title "Soup"', 'meal {"id":"1"}', 'closed'],
  ],
  [
    'goes on after a meal that was not identified',
    [
      ['title', 'Unknown'],
      ['meal', '{}'],
    ],
    [`title "${NOT_IDENTIFIED}"`, 'error MealRecognitionError', 'meal {}', 'closed'],
  ],
  [
    'takes a meal without a title for one not identified',
    [['title'], ['close']],
    [`title "${NOT_IDENTIFIED}"`, 'closed'],
  ],
  [
    'ends with a meal that can’t be read',
    [
      ['title', 'Soup'],
      ['meal', '{'],
    ],
    ['title "Soup"', 'error SyntaxError', 'closed'],
  ],
  ['ends with an error of the service', [['error', 'Broken']], ['error StreamError', 'closed']],
  ['fails when it ends before the title', [['end']], ['error StreamError', 'closed']],
  ['is over when it ends after the title', [['title', 'Soup'], ['end']], ['title "Soup"', 'closed']],
])('%s', (_, events, heard) => {
  expect(hear(...events)).toEqual(heard);
});
