import type { Request } from 'playwright-core';

import type { RunningApp } from './app.ts';

/** Returns what reads from the services as the member on the page. Begin before they sign in. */
export function watchStored({ page, origin }: RunningApp) {
  // The content system has a token of its own.
  const login = (request: Request) =>
    /\/(monolith|gateway)\//.test(request.url()) ? request.headers().authorization : undefined;
  let authorization: string | undefined;
  page.on('request', (request) => {
    authorization = login(request) ?? authorization;
  });
  return async <Answer>(path: string) => {
    if (!authorization) await page.waitForRequest((request) => Boolean(login(request)));
    const answer = await fetch(`${origin}${path}`, { headers: { authorization: authorization ?? '' } });
    if (!answer.ok) throw new Error(`${path} was answered with ${answer.status}.`);
    return (await answer.json()) as Answer;
  };
}
