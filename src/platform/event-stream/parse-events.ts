export interface StreamedEvent {
  name: string;
  data: string;
}

/**
 * Returns a function that parses server-sent events. The text may arrive in pieces that are split anywhere.
 */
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
    // A \r at the very end may be the first half of \r\n.
    const lines = (unfinished + text).split(/\r\n|\n|\r(?!$)/);
    unfinished = lines.pop() ?? '';
    lines.forEach(readLine);
  };
}
