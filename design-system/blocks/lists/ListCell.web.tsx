import { useImperativeHandle, useLayoutEffect, useRef, type Ref } from 'react';
import { View, type ViewProps } from 'react-native';

import { ignoreLateSize } from './ignore-late-size';

const REST_MS = 150;
const FRAME_MS = 16;

interface Props extends ViewProps {
  ref?: Ref<View>;
  index: number;
}

/**
 * A cell of a list. Lists reuse their cells, so the order in the DOM differs from the order on the screen.
 * This component sorts them for the keyboard and screen readers.
 */
export function ListCell({ ref, index, onLayout, ...props }: Props) {
  const cell = useRef<View>(null);
  useImperativeHandle(ref, () => cell.current!);
  useLayoutEffect(() => {
    const element = cell.current as unknown as HTMLElement;
    indexes.set(element, index);
    sortSoon(element.parentElement!);
  }, [index]);
  return <View {...props} ref={cell} onLayout={ignoreLateSize(onLayout)} />;
}

const indexes = new WeakMap<Element, number>();
const timers = new WeakMap<Element, ReturnType<typeof setTimeout>>();

/** Sorts the cells once no cell has changed its index for `REST_MS`. */
function sortSoon(list: Element) {
  clearTimeout(timers.get(list));
  timers.set(list, setTimeout(sortFrom, REST_MS, list, 0));
}

/** Moves one cell at a time. Moving all of them at once would block scrolling. */
function sortFrom(list: Element, start: number) {
  const indexOf = (cell: Element) => indexes.get(cell) ?? 0;
  const sorted = [...list.children].sort((one, other) => indexOf(one) - indexOf(other));
  const place = sorted.findIndex((cell, at) => at >= start && cell !== list.children[at]);
  if (place < 0) return;
  moveBefore(list, sorted[place]!, list.children[place]!);
  timers.set(list, setTimeout(sortFrom, FRAME_MS, list, place + 1));
}

/**
 * Moves a cell before `next`. In browsers without `moveBefore`, a cell that contains the focus stays where it
 * is, because `insertBefore` would remove the focus.
 */
function moveBefore(list: Element, cell: Element, next: Element) {
  if (typeof list.moveBefore === 'function') list.moveBefore(cell, next);
  else if (!cell.contains(document.activeElement)) list.insertBefore(cell, next);
}
