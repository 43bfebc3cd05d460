/** @jest-environment node */
import { spawn, type ChildProcess } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { createServer } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

const folder = mkdtempSync(join(tmpdir(), 'backend-'));
let server: ChildProcess;

afterAll(() => {
  server.kill('SIGKILL');
  rmSync(folder, { recursive: true, force: true });
});

const findPort = () =>
  new Promise<number>((resolve) => {
    const probe = createServer().listen(0, '127.0.0.1', () => {
      const address = probe.address();
      probe.close(() => resolve(typeof address === 'object' && address ? address.port : 0));
    });
  });

async function start(): Promise<string> {
  const port = await findPort();
  const flags = ['--import', './backend/alias.mjs'];
  server = spawn(process.execPath, [...flags, 'backend/server.ts'], {
    env: { ...process.env, PORT: String(port), BACKEND_DATA: folder, NODE_OPTIONS: '' },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  await new Promise((resolve) => server.stdout?.once('data', resolve));
  return `http://127.0.0.1:${port}`;
}

test('what was answered is still there after the server was killed, the sign-in too', async () => {
  let origin = await start();
  const signUp = await fetch(`${origin}/identitytoolkit.googleapis.com/v1/accounts:signUp`, {
    method: 'POST',
    body: '{}',
  });
  const { idToken } = await signUp.json();
  const headers = { authorization: `Bearer ${idToken}` };
  await fetch(`${origin}/gateway/firebaseauth-service/public/member/anon`, { method: 'POST', headers });
  const body = JSON.stringify({ first_name: 'Anna', updated_by: 'test' });
  const path = '/gateway/member-directory/public/members/me';
  await fetch(`${origin}${path}/first_name`, { method: 'POST', headers, body });
  server.kill('SIGKILL');

  origin = await start();
  const { details } = await (await fetch(`${origin}${path}`, { headers })).json();
  expect(details.name.first_name).toBe('Anna');
});
