import { createEventParser, type StreamedEvent } from './parse-events';

interface Listener {
  onEvent: (event: StreamedEvent) => void;
  /**
   * Called when no more events will come. `failure` is set if the server refused the request or the
   * connection broke.
   */
  onEnd: (failure?: unknown) => void;
}

interface Request {
  method: 'GET' | 'POST';
  headers: Record<string, string>;
}

/**
 * Requests a stream of server-sent events. Returns a function that closes the connection. The listener isn't
 * called after that.
 */
export function openEventStream(url: string, request: Request, { onEvent, onEnd }: Listener): () => void {
  const connection = new AbortController();
  const { signal } = connection;
  const parse = createEventParser((event) => {
    if (!signal.aborted) onEvent(event);
  });

  async function read() {
    const response = await fetch(url, { ...request, signal });
    if (!response.ok || !response.body) throw new Error(`The server answered ${response.status}`);
    const reader = response.body.getReader();
    const decoder = new TextDecoder();
    for (let part = await reader.read(); !part.done; part = await reader.read()) {
      parse(decoder.decode(part.value, { stream: true }));
    }
  }

  const end = (failure?: unknown) => {
    if (!signal.aborted) onEnd(failure);
  };
  read().then(() => end(), end);
  return () => connection.abort();
}
