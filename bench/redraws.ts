import type { Locator, Page } from 'playwright-core';

/**
 * A component as React describes it to its developer tools. Only contains the fields that are needed here.
 */
interface Fiber {
  flags: number;
  stateNode: unknown;
  child: Fiber | null;
  sibling: Fiber | null;
  alternate: Fiber | null;
}

/**
 * Records what React renders, even if the page looks the same afterwards. Takes effect when the page is next
 * loaded.
 */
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
      // If the child is still the same object, React has rendered nothing below this component.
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

/**
 * Returns how many of the rows React re-renders during `change`, completely or in part. Needs `watchRedraws`.
 */
export async function countRedrawnRows(rows: Locator, change: () => Promise<unknown>): Promise<number> {
  await rows.page().evaluate(() => (globalThis as unknown as { drawn: Set<Element> }).drawn.clear());
  await change();
  return rows.evaluateAll((elements) => {
    const drawn = [...(globalThis as unknown as { drawn: Set<Element> }).drawn];
    return elements.filter((row) => drawn.some((element) => row.contains(element))).length;
  });
}
