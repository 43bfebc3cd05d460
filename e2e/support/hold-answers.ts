import type { Page } from 'playwright-core';

/**
 * Keeps requests from their answers until the test lets them go with the function returned: what happens meanwhile has
 * all the time that a busy machine takes for it.
 */
export async function holdAnswers(page: Page, url: RegExp) {
  const { promise: isLetGo, resolve: letGo } = Promise.withResolvers<void>();
  await page.route(url, async (route) => {
    await isLetGo;
    await route.continue();
  });
  return letGo;
}
