import type { Page, Request } from 'playwright-core';

import type { RunningApp } from './app.ts';

/** Returns what tells the login of the member on the page, once they have one. Begin before they sign in. */
export function watchLogin(page: Page) {
  // The content system has a token of its own.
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

/** Returns what reads from the services as the member on the page. Begin before they sign in. */
export function watchStored({ page, origin }: RunningApp) {
  const getLogin = watchLogin(page);
  return async <Answer>(path: string) => {
    const answer = await fetch(`${origin}${path}`, { headers: await getLogin() });
    if (!answer.ok) throw new Error(`${path} was answered with ${answer.status}.`);
    return (await answer.json()) as Answer;
  };
}
