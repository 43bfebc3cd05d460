import { createServer } from 'node:net';

/** Arguments with which Node runs the local backend. */
export const BACKEND = ['--import', './backend/alias.mjs', 'backend/server.ts'];

/** Returns `port` if it is free, or else the next free one. */
export async function findFreePort(port) {
  for (let free = port; free < port + 100; free += 1) {
    if (await isFree(free)) {
      if (free !== port) console.log(`Port ${port} is taken: using ${free}.`);
      return free;
    }
  }
  throw new Error(`None of the 100 ports from ${port} on is free.`);
}

function isFree(port) {
  return new Promise((resolve) => {
    const server = createServer();
    server.once('error', () => resolve(false));
    server.listen(port, () => server.close(() => resolve(true)));
  });
}
