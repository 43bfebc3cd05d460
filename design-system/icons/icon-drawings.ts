import { useEffect, useSyncExternalStore } from 'react';

import { firstIcons, iconNames, type IconName } from './first-icons.generated';

// Most icons aren't needed on the first screens. They are in a separate file, which loads when one of them is
// first needed.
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
      // Lets the next icon try again.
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

/** Returns `undefined` until the file with the icon has loaded. */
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
