import { useEffect, useSyncExternalStore } from 'react';

import { firstIcons, iconNames, type IconName } from './first-icons.generated';

// Nine icons in ten are on no first screen. They come in a file of their own, which the first of them fetches.
let drawings = firstIcons;
let loading: Promise<void> | undefined;
const listeners = new Set<() => void>();

const names = new Set<string>(iconNames);
export const isIconName = (name: string): name is IconName => names.has(name);

export function loadLaterIcons() {
  loading ??= import('./later-icons.generated').then(
    ({ laterIcons }) => {
      drawings = { ...firstIcons, ...laterIcons };
      listeners.forEach((listener) => listener());
    },
    () => {
      // The next icon tries again.
      loading = undefined;
    },
  );
  return loading;
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

/** Nothing until the icon's file has come. */
export function useIconDrawing(name: IconName) {
  const drawing = useSyncExternalStore(
    subscribe,
    () => drawings[name],
    () => drawings[name],
  );
  useEffect(() => {
    if (!drawing) void loadLaterIcons();
  }, [drawing]);
  return drawing;
}
