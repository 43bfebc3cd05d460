import type { BrowserContext, Page } from 'playwright-core';

/** Notes down what the app's messages say: they leave by themselves, on a busy machine before a test has looked. */
export const noteMessages = (context: BrowserContext) =>
  context.addInitScript(() => {
    const told: string[] = [];
    Object.assign(globalThis, { told });
    new MutationObserver((changes) => {
      for (const node of changes.flatMap(({ addedNodes }) => [...addedNodes])) {
        if (!(node instanceof Element)) continue;
        for (const message of [node, ...node.querySelectorAll('*')]) {
          if (message.matches('[role=alert]')) told.push(message.textContent ?? '');
        }
      }
    }).observe(document, { childList: true, subtree: true });
  });

/** Waits until the member is told so. Each message counts once. */
export async function isTold(page: Page, text: string | RegExp) {
  const pattern = typeof text === 'string' ? text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&') : text.source;
  await page.waitForFunction((wanted) => {
    const { told } = globalThis as unknown as { told: string[] };
    const place = told.findIndex((message) => new RegExp(wanted).test(message));
    return place >= 0 && told.splice(0, place + 1).length > 0;
  }, pattern);
}
