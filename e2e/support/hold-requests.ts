import type { Page } from 'playwright-core';

/**
 * Holds back requests to `url` until the test calls the returned function. This gives the test time to act
 * before the response, even on a busy machine.
 */
export async function holdRequests(page: Page, url: RegExp) {
  const { promise: isLetGo, resolve: letGo } = Promise.withResolvers<void>();
  await page.route(url, async (route) => {
    await isLetGo;
    await route.continue();
  });
  return letGo;
}
