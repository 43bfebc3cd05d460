import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { walksThroughEveryScreen } from './support/every-screen.ts';

/** Names what ends below the fold where no fade says that the screen goes on. */
const findHidden = (page: Page) =>
  page.evaluate(() => {
    const isOpen = (element: Element) =>
      element.checkVisibility({ opacityProperty: true, visibilityProperty: true }) &&
      !element.closest('[aria-hidden=true], [inert], [role=spinbutton]');
    /** Where what holds the element cuts it off. */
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
    /** It ends where the page is cut off, or above the controls that lie over its foot. */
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
      // A number alone, or a dot, may roll or stand half behind its neighbour.
      if (!/\p{L}/u.test(name)) continue;
      const holder = texts.currentNode.parentElement!;
      // What ends in "…" hides the rest on purpose.
      const isClamped = getComputedStyle(holder).webkitLineClamp !== 'none';
      look(holder, (isClamped ? holder : text).getBoundingClientRect(), name);
    }
    for (const field of document.querySelectorAll('input, textarea')) {
      look(field, field.getBoundingClientRect(), `the field ${field.ariaLabel}`);
    }
    return hidden;
  });

/** Whether there was another page of instructions. */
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
  test(`${member}: at first glance one sees what matters, or that it goes on`, walk);
}
