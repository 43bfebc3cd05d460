import type { Page } from 'playwright-core';

import { openCamera } from '../e2e/support/open-camera.ts';
import { discardMeal } from '../e2e/support/photographed-meal.ts';
import { slowDown, timePressed } from '../e2e/support/slow-phone.ts';
import { median, type Figure } from './figures.ts';
import { NEW_SCREEN_PAUSE_MS } from './presses.ts';
import { visit } from './visit.ts';

const ROUNDS = 11;
const SERVICES = /\/(upload-url|photo-store|meal-from-photo)/;

/**
 * Adds up how long the app waits for the services that it calls before the confirm screen. It calls them one
 * after the other.
 */
async function watchServices(page: Page) {
  const session = await page.context().newCDPSession(page);
  await session.send('Network.enable');
  const sentAt = new Map<string, number>();
  let seconds = 0;
  session.on('Network.requestWillBeSent', ({ requestId, request, timestamp }) => {
    if (SERVICES.test(request.url)) sentAt.set(requestId, timestamp);
  });
  // Only counts the time until the first data. The recognition sends more while the confirm screen is already
  // visible.
  session.on('Network.dataReceived', ({ requestId, timestamp }) => {
    seconds += timestamp - (sentAt.get(requestId) ?? timestamp);
    sentAt.delete(requestId);
  });
  return {
    takeMilliseconds() {
      const taken = seconds * 1000;
      seconds = 0;
      return taken;
    },
  };
}

/**
 * Returns a function that runs in the page. Tells whether the page contains the element, and it has begun to slide
 * into view.
 */
export const watchForElement = (page: Page, selector: string) =>
  page.evaluateHandle(
    (wanted) => () => {
      const element = document.querySelector(wanted);
      return element !== null && element.getBoundingClientRect().left < innerWidth;
    },
    selector,
  );

/**
 * Measures the time from releasing the shutter until the confirm screen begins to appear. Subtracts the time
 * that the services take.
 */
export const measurePhoto = () =>
  visit(async (scope): Promise<Figure[]> => {
    const { page, shutter } = await openCamera(scope, (camera) => camera.showMeal('stir-fry'), {
      recognition_pause: 0,
    });
    await slowDown(page);
    const services = await watchServices(page);
    const logButton = page.getByRole('button', { name: 'Log meal' });
    const isConfirmSeen = await watchForElement(page, '[data-testid="title-and-ingredients-list"]');

    const times = [];
    for (let round = 0; round <= ROUNDS; round += 1) {
      await page.waitForTimeout(NEW_SCREEN_PAUSE_MS);
      const time = await timePressed(shutter, isConfirmSeen);
      const own = time - services.takeMilliseconds();
      // Skips the first round. It takes longer, because it loads what the others reuse.
      if (round > 0) times.push(own);
      await logButton.waitFor();
      await discardMeal(page);
      await logButton.waitFor({ state: 'detached' });
      await shutter.waitFor();
    }
    return [{ name: 'shutter to confirm, services apart', value: median(times), goal: 300, unit: 'ms' }];
  });
