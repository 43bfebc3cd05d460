import { setTimeout as wait } from 'node:timers/promises';

import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response';
import { createMiddleware } from 'hono/factory';

import { refuse } from '../refusals.ts';

/**
 * With "lost-answer", the backend carries out the request, but the response is lost. With "offline", it
 * doesn't carry out the request.
 */
export const FAULTS = ['slow', 'offline', 'lost-answer', '401', '403', '404', '429', '500'] as const;

export interface Fault {
  fault: (typeof FAULTS)[number];
  /** Part of the method and path, such as `POST *meals`. `*` stands for any text. */
  path: string;
  /** How many more requests the fault affects. If missing, it affects all of them. */
  times?: number;
}

const SLOW_MS = 4000;

// Error codes that the identity kit recognises.
const MESSAGES = {
  401: 'TOKEN_EXPIRED',
  403: 'USER_DISABLED',
  404: 'USER_NOT_FOUND',
  429: 'TOO_MANY_ATTEMPTS_TRY_LATER',
  500: 'INTERNAL_ERROR',
} as const;

/** Thrown in tests when the connection is lost. `fetch` throws a `TypeError` as well. */
export class ConnectionLost extends TypeError {}

/** Returns a middleware that applies the first fault in `faults` whose path matches the request. */
export function applyFaults(faults: Fault[]) {
  return createMiddleware(async (c, next) => {
    const fault = faults.find(({ path }) => patternOf(path).test(`${c.req.method} ${c.req.path}`));
    if (!fault) return next();
    if (fault.times !== undefined && --fault.times <= 0) faults.splice(faults.indexOf(fault), 1);

    if (fault.fault === 'slow') {
      await wait(SLOW_MS);
      return next();
    }
    if (fault.fault === 'lost-answer') await next();
    if (fault.fault === 'offline' || fault.fault === 'lost-answer') {
      const socket = c.env?.outgoing?.socket;
      if (!socket) throw new ConnectionLost('Failed to fetch');
      // Browsers repeat a request if the connection just closes. After this invalid response, they don't.
      socket.end('HTTP/1.1 200 OK\r\nContent-Length: 1\r\nContent-Length: 2\r\n\r\n');
      return RESPONSE_ALREADY_SENT;
    }
    const status = Number(fault.fault) as keyof typeof MESSAGES;
    return refuse(status, MESSAGES[status]);
  });
}

function patternOf(path: string): RegExp {
  return new RegExp(path.split('*').map(RegExp.escape).join('.*'));
}
