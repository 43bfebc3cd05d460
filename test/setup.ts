import { endHaste } from 'design-system/base/haste';

import { morning, moveClock } from './own-day';

moveClock(morning - Date.now());

// What every browser has and jsdom lacks.
if (typeof window !== 'undefined') {
  window.matchMedia ??= (query: string) =>
    ({
      matches: false,
      media: query,
      addEventListener: () => undefined,
      removeEventListener: () => undefined,
      addListener: () => undefined,
      removeListener: () => undefined,
    }) as unknown as MediaQueryList;
  window.ResizeObserver ??= class {
    observe() {}
    unobserve() {}
    disconnect() {}
  };
  Element.prototype.animate ??= () =>
    ({
      playState: 'running',
      play: () => undefined,
      pause: () => undefined,
      cancel: () => undefined,
    }) as Animation;

  // All that is pressed here stands in one place. Only the second click of a double one is in haste.
  addEventListener('mousedown', ({ detail }) => detail === 1 && endHaste(), true);
}

// Nothing has a size here, and a list would find no room for its items.
jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () => {
  const measures = (height: number) => () => ({ x: 0, y: 0, width: 390, height });
  return {
    ...jest.requireActual('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
    measureParentSize: measures(844),
    measureFirstChildLayout: measures(844),
    measureItemLayout: measures(60),
  };
});

// It draws on a canvas as soon as it is loaded. Without a player an animation counts as played.
jest.mock('lottie-web/build/player/lottie_light.min', () => ({}));
