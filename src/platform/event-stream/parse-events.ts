export interface StreamedEvent {
  name: string;
  data: string;
}

/** Reads server-sent events from a text that arrives in pieces, cut anywhere. */
export function createEventParser(onEvent: (event: StreamedEvent) => void): (text: string) => void {
  let unfinished = '';
  let name = '';
  let data: string[] = [];

  const readLine = (line: string) => {
    const [, field, value = ''] = /^([^:]*):? ?(.*)/.exec(line) ?? [];
    if (field === 'event') name = value;
    if (field === 'data') data.push(value);
    if (line !== '' || (!name && data.length === 0)) return;
    onEvent({ name, data: data.join('\n') });
    name = '';
    data = [];
  };

  return (text) => {
    // A return at the very end may be half of a line break.
    const lines = (unfinished + text).split(/\r\n|\n|\r(?!$)/);
    unfinished = lines.pop() ?? '';
    lines.forEach(readLine);
  };
}
