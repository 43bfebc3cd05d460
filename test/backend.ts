import { identityKit } from '~/platform/identity/kit';
import { createStore } from '~/store/store';

import { createBackend } from '../backend/app.ts';
import { SAMPLE_PASSWORD, sampleEmail, type Sample } from '../backend/samples/sample-members.ts';

/**
 * For a test of anything that calls a service: the real clients reach a backend of the test's own, which keeps its data
 * in memory. Names the sample member who is signed in, see `npm start` for all of them, or describes one made to order.
 */
export async function startBackend(who: string | Sample) {
  /** What went wrong in the backend; empty in a good test. */
  const log: string[] = [];
  const [username, samples] = typeof who === 'string' ? [who] : [who.username, [who]];
  const backend = await createBackend({ samples, log: (line) => log.push(line) });
  globalThis.fetch = (input, init) => answerUnlessAborted(new Request(input, init), backend.request);
  await signInAs(username);

  /** Changes what no member can: faults, the time, what photos show. The fields are those of the backend's /dev page. */
  const control = (change: Record<string, unknown>) =>
    backend.request('/dev', { method: 'POST', body: JSON.stringify(change) });
  await control({ recognition_pause: 0 });

  return { store: createStore(), control, log };
}

export const signInAs = (username: string) =>
  identityKit.signInWithEmail(sampleEmail(username), SAMPLE_PASSWORD);

/**
 * Nothing is heard any more, as when a phone has changed its network, until what this returns is called; or nothing of
 * those requests.
 */
export function hearNothing(isMeant: (request: Request) => boolean = () => true) {
  const { fetch } = globalThis;
  // Node forgets a request that nobody holds, and then doesn't end it in time.
  const unheard: Request[] = [];
  globalThis.fetch = (input, init) => {
    const request = new Request(input, init);
    if (!isMeant(request)) return fetch(request);
    unheard.push(request);
    return answerUnlessAborted(request, () => new Promise<Response>(() => undefined));
  };
  return () => {
    globalThis.fetch = fetch;
  };
}

/** As `fetch` does, it gives up at once when the caller does. */
async function answerUnlessAborted(
  request: Request,
  answer: (request: Request) => Response | Promise<Response>,
): Promise<Response> {
  request.signal.throwIfAborted();
  const aborted = new Promise<never>((_, reject) => {
    request.signal.addEventListener('abort', () => reject(request.signal.reason));
  });
  return Promise.race([answer(request), aborted]);
}
