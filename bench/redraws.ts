import type { Locator, Page } from 'playwright-core';

/** What React tells its developer tools of a component. */
interface Fiber {
  flags: number;
  stateNode: unknown;
  child: Fiber | null;
  sibling: Fiber | null;
  alternate: Fiber | null;
}

/** Notes what React draws, also where the page looks the same afterwards. Takes effect when the page is next opened. */
export async function watchRedraws(page: Page) {
  await page.addInitScript(() => {
    const PERFORMED_WORK = 1;
    const drawn = new Set<Element>();

    function elementOf(fiber: Fiber | null): Element | undefined {
      if (!fiber) return undefined;
      return fiber.stateNode instanceof Element ? fiber.stateNode : elementOf(fiber.child);
    }

    function visit(fiber: Fiber) {
      const element = fiber.flags & PERFORMED_WORK ? elementOf(fiber) : undefined;
      if (element) drawn.add(element);
      // The same child as before means that React went no deeper.
      if (fiber.child === fiber.alternate?.child) return;
      for (let child = fiber.child; child; child = child.sibling) visit(child);
    }

    const ignore = () => undefined;
    Object.assign(globalThis, {
      drawn,
      __REACT_DEVTOOLS_GLOBAL_HOOK__: {
        supportsFiber: true,
        inject: ignore,
        onCommitFiberRoot: (_: unknown, root: { current: Fiber }) => visit(root.current),
        onCommitFiberUnmount: ignore,
        onPostCommitFiberRoot: ignore,
      },
    });
  });
}

/** How many of the rows React draws because of the change, in whole or in part. */
export async function countRedrawnRows(rows: Locator, change: () => Promise<unknown>): Promise<number> {
  await rows.page().evaluate(() => (globalThis as unknown as { drawn: Set<Element> }).drawn.clear());
  await change();
  return rows.evaluateAll((elements) => {
    const drawn = [...(globalThis as unknown as { drawn: Set<Element> }).drawn];
    return elements.filter((row) => drawn.some((element) => row.contains(element))).length;
  });
}
