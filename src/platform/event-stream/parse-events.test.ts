import { createEventParser, type StreamedEvent } from './parse-events';

const read = (...pieces: string[]) => {
  const events: StreamedEvent[] = [];
  pieces.forEach(createEventParser((event) => events.push(event)));
  return events;
};

it('reads the same events wherever the text is split', () => {
  const text =
    ': hello\r\nevent: title\r\ndata: Soup: hot\r\n\r\nevent:meal\ndata: {\ndata: }\nid: 7\n\nevent: close\n\n';
  const events = [
    { name: 'title', data: 'Soup: hot' },
    { name: 'meal', data: '{\n}' },
    { name: 'close', data: '' },
  ];
  expect(read(text)).toEqual(events);
  expect(read(...text)).toEqual(events);
});

it('ignores an incomplete event', () => {
  expect(read('event: title\ndata: Soup\n')).toEqual([]);
});
