import type { Page } from 'playwright-core';

/** Half a second, or longer on a busy machine that draws fewer frames. */
const STILL_FRAMES = 30;

/** Waits until nothing in view is loading, and the controls haven't moved for `STILL_FRAMES` frames. */
export async function waitUntilStill(page: Page) {
  const rest = await page.evaluateHandle(() => ({ look: '', frames: 0 }));
  await page.waitForFunction(
    ([now, stillFrames]) => {
      const findInView = (selector: string) =>
        [...document.querySelectorAll(selector)].filter((one) =>
          one.checkVisibility({ visibilityProperty: true }),
        );
      const isLoading = findInView('[role=progressbar]:not([aria-valuenow])').length > 0;
      const look = findInView('[role=main], [role=heading], [role=button], [role=tab]')
        .map((element) => element.getBoundingClientRect())
        .map(({ x, y, width, height }) => [x, y, width, height].map(Math.round).join())
        .join(' ');
      now.frames = look === now.look && !isLoading ? now.frames + 1 : 0;
      now.look = look;
      return now.frames >= stillFrames;
    },
    [rest, STILL_FRAMES] as const,
  );
}
