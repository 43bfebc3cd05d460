import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { walksThroughEveryScreen } from './support/every-screen.ts';

/**
 * Returns the texts and fields that are cut off at the bottom, although no fade shows that the screen
 * continues.
 */
const findHidden = (page: Page) =>
  page.evaluate(() => {
    const isOpen = (element: Element) =>
      element.checkVisibility({ opacityProperty: true, visibilityProperty: true }) &&
      !element.closest('[aria-hidden=true], [inert], [role=spinbutton]');
    /** Returns the y position below which the element's ancestors, or the window, cut off their content. */
    const findFoot = (element: Element | null): number => {
      if (!element) return innerHeight;
      const { overflowY } = getComputedStyle(element);
      const foot = overflowY === 'visible' ? Infinity : element.getBoundingClientRect().bottom;
      return Math.min(foot, findFoot(element.parentElement));
    };
    const fades = [...document.querySelectorAll('[style*=linear-gradient]')]
      .filter(isOpen)
      .map((fade) => fade.getBoundingClientRect())
      .filter(({ height }) => height === 24)
      .map(({ bottom }) => bottom);
    /**
     * Whether a fade ends near this position. It may be up to 200 px higher, above controls that cover the
     * bottom of the page.
     */
    const hasFade = (foot: number) => fades.some((fade) => fade < foot + 4 && fade > foot - 200);

    const hidden: string[] = [];
    const look = (holder: Element, { bottom, left, right, width }: DOMRect, name: string) => {
      if (width === 0 || right <= 0 || left >= innerWidth || !isOpen(holder)) return;
      const foot = findFoot(holder.parentElement);
      if (bottom > foot + 2 && !hasFade(foot)) hidden.push(name);
    };
    const texts = document.createTreeWalker(document.getElementById('root')!, NodeFilter.SHOW_TEXT);
    while (texts.nextNode()) {
      const text = document.createRange();
      text.selectNode(texts.currentNode);
      const name = texts.currentNode.textContent!.trim();
      // Skips texts without letters, such as numbers and dots: they may be partly hidden on purpose.
      if (!/\p{L}/u.test(name)) continue;
      const holder = texts.currentNode.parentElement!;
      // A text that ends in "…" is shortened on purpose, so only its visible part is checked.
      const isClamped = getComputedStyle(holder).webkitLineClamp !== 'none';
      look(holder, (isClamped ? holder : text).getBoundingClientRect(), name);
    }
    for (const field of document.querySelectorAll('input, textarea')) {
      look(field, field.getBoundingClientRect(), `the field ${field.ariaLabel}`);
    }
    return hidden;
  });

/** Turns to the next page of instructions. Returns false if there is none. */
const turnPage = (page: Page) =>
  page.evaluate(() => {
    const next = [...document.querySelectorAll<HTMLElement>('[aria-label="Next page"]')].find(
      (arrow) =>
        arrow.checkVisibility({ opacityProperty: true }) && !arrow.closest('[inert], [aria-hidden=true]'),
    );
    next?.click();
    return next !== undefined;
  });

const walks = walksThroughEveryScreen(
  [
    { name: 'a small phone', viewport: { width: 360, height: 640 }, fontScale: 1 },
    { name: 'large letters', viewport: { width: 390, height: 844 }, fontScale: 2 },
  ],
  findHidden,
  turnPage,
);
for (const { member, walk } of walks) {
  test(`${member}: each screen shows all of its content, or a fade where it continues`, walk);
}
