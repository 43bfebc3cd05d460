import { HTTPException } from 'hono/http-exception';
import type { ContentfulStatusCode } from 'hono/utils/http-status';

/** Ends the request with this answer. */
export function refuse(status: ContentfulStatusCode, message: string): never {
  throw new HTTPException(status, { message });
}

/** The thing itself; where there is none, the answer is that it wasn't found. */
export function found<T>(thing: T | undefined, name: string): T {
  return thing ?? refuse(404, `There is no such ${name}.`);
}
