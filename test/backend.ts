import { identityKit } from '~/platform/identity/kit';
import { createStore } from '~/store/store';

import { createBackend } from '../backend/app.ts';
import { SAMPLE_PASSWORD, sampleEmail, type Sample } from '../backend/samples/sample-members.ts';

/**
 * Starts a backend for one test and signs a member in. The app's real clients send their requests to this
 * backend, which keeps its data in memory. `who` is the name of a sample member (`npm start` lists them), or
 * describes a new one.
 */
export async function startBackend(who: string | Sample) {
  /** Errors and emails of the backend. */
  const log: string[] = [];
  const [username, samples] = typeof who === 'string' ? [who] : [who.username, [who]];
  const backend = await createBackend({ samples, log: (line) => log.push(line) });
  globalThis.fetch = (input, init) => answerUnlessAborted(new Request(input, init), backend.request);
  await signInAs(username);

  /**
   * Changes what members can't, such as faults, the time or what photos show. Takes the same fields as
   * `/dev`.
   */
  const control = (change: Record<string, unknown>) =>
    backend.request('/dev', { method: 'POST', body: JSON.stringify(change) });
  await control({ recognition_pause: 0 });

  return { store: createStore(), control, log };
}

export const signInAs = (username: string) =>
  identityKit.signInWithEmail(sampleEmail(username), SAMPLE_PASSWORD);

/**
 * Leaves requests without a response, as when a phone has changed its network. `isMeant` can limit this to
 * some requests. Call the returned function to end it.
 */
export function leaveUnanswered(isMeant: (request: Request) => boolean = () => true) {
  const { fetch } = globalThis;
  // Without this list, Node would remove the requests from memory, and might not abort them in time.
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

/** Rejects as soon as the caller aborts the request, like `fetch`. */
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
