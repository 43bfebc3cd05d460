import type { Page } from 'playwright-core';

declare const journeyHandle: {
  navigationRef: { navigate: (route: string, params?: object) => void };
};

/** Opens a screen directly, without the presses that lead to it. */
export const goTo = (page: Page, route: string, params?: object) =>
  page.evaluate(([name, told]) => journeyHandle.navigationRef.navigate(name, told), [route, params] as const);
