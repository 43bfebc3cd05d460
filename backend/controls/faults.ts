import { setTimeout as wait } from 'node:timers/promises';

import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response';
import { createMiddleware } from 'hono/factory';

import { refuse } from '../refusals.ts';

/** Unlike one that is met offline, a request whose answer is lost has been carried out. */
export const FAULTS = ['slow', 'offline', 'lost-answer', '401', '403', '404', '429', '500'] as const;

export interface Fault {
  fault: (typeof FAULTS)[number];
  /** A part of the path, or of method and path as in `POST *meals`; `*` stands for anything. */
  path: string;
  /** How many more requests meet it; without a number, all of them. */
  times?: number;
}

const SLOW_MS = 4000;

// The identity kit knows a refusal by these names; all other clients look at the status alone.
const MESSAGES = {
  401: 'TOKEN_EXPIRED',
  403: 'USER_DISABLED',
  404: 'USER_NOT_FOUND',
  429: 'TOO_MANY_ATTEMPTS_TRY_LATER',
  500: 'INTERNAL_ERROR',
} as const;

/** What a test sees of a lost connection: the same as from `fetch`. */
export class ConnectionLost extends TypeError {}

/** Meets requests with the faults that somebody set, the oldest first. */
export function meetFaults(faults: Fault[]) {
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
      // A connection that just closes is tried again by browsers: this answer is one that they give up on.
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
