import { HTTPException } from 'hono/http-exception';
import type { ContentfulStatusCode } from 'hono/utils/http-status';

/** Ends the request with this status and message, by throwing an exception. */
export function refuse(status: ContentfulStatusCode, message: string): never {
  throw new HTTPException(status, { message });
}

/** Returns `thing`. If it is `undefined`, responds with 404. */
export function found<T>(thing: T | undefined, name: string): T {
  return thing ?? refuse(404, `There is no such ${name}.`);
}
