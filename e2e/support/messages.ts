import type { BrowserContext, Page } from 'playwright-core';

/**
 * Records the texts of the app's messages. Messages disappear by themselves, and on a busy machine a test may
 * look too late.
 */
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

/**
 * Waits until the app has shown a message with this text. Later calls ignore this message and those before
 * it.
 */
export async function waitForMessage(page: Page, text: string | RegExp) {
  const pattern = typeof text === 'string' ? text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&') : text.source;
  await page.waitForFunction((wanted) => {
    const { told } = globalThis as unknown as { told: string[] };
    const place = told.findIndex((message) => new RegExp(wanted).test(message));
    return place >= 0 && told.splice(0, place + 1).length > 0;
  }, pattern);
}
