import { createBackend, type BackendOptions } from './app.ts';
import { SAMPLE_PASSWORD, sampleEmail } from './samples/sample-members.ts';

/** The username of a sample member, a token, or `null` for nobody. */
type Caller = string | { token: string; language?: string } | null;

/** Starts a backend for one test. By default, it keeps its data in memory and adds its messages to `log`. */
export async function startTestBackend(options: BackendOptions = {}) {
  const log: string[] = [];
  const tokens = new Map<string, string>();
  const backend = await createBackend({ log: (line) => log.push(line), ...options });

  /** Sends a request and reads the answer. */
  async function call(who: Caller, method: string, path: string, body?: unknown) {
    const { token, language } = typeof who === 'string' ? { token: await tokenOf(who) } : { ...who };
    const headers = new Headers();
    if (token !== undefined) headers.set('authorization', `Bearer ${token}`);
    if (language !== undefined) headers.set('accept-language', language);
    const text = typeof body === 'string' ? body : JSON.stringify(body);
    const response = await backend.request(path, { method, headers, body: text });
    const isJson = response.headers.get('content-type')?.includes('json');
    return { status: response.status, body: isJson ? await response.json() : await response.text() };
  }

  async function tokenOf(username: string): Promise<string> {
    const known = tokens.get(username);
    if (known) return known;
    const body = JSON.stringify({ email: sampleEmail(username), password: SAMPLE_PASSWORD });
    const path = '/identitytoolkit.googleapis.com/v1/accounts:signInWithPassword';
    const { idToken } = await (await backend.request(path, { method: 'POST', body })).json();
    tokens.set(username, idToken);
    return idToken;
  }

  return { backend, call, log, tokenOf };
}
