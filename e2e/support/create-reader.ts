import type { Page, Request } from 'playwright-core';

import type { RunningApp } from './app.ts';

/**
 * Returns a function that resolves with the member's `authorization` header, once the app has sent one. Call
 * `watchLogin` before the member signs in.
 */
export function watchLogin(page: Page) {
  // Requests to the content system have a different token.
  const read = (request: Request) =>
    /\/(monolith|gateway)\//.test(request.url()) ? request.headers().authorization : undefined;
  let authorization: string | undefined;
  page.on('request', (request) => {
    authorization = read(request) ?? authorization;
  });
  return async () => {
    if (!authorization) await page.waitForRequest((request) => Boolean(read(request)));
    return { authorization: authorization ?? '' };
  };
}

/**
 * Returns a function that reads from the backend as the signed-in member. Call `createReader` before they sign
 * in.
 */
export function createReader({ page, origin }: RunningApp) {
  const getLogin = watchLogin(page);
  return async <Answer>(path: string) => {
    const answer = await fetch(`${origin}${path}`, { headers: await getLogin() });
    if (!answer.ok) throw new Error(`${path} responded with ${answer.status}.`);
    return (await answer.json()) as Answer;
  };
}
