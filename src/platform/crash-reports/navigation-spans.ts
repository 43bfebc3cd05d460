import { endSpan, startSpan } from './spans';

interface Container {
  getCurrentRoute(): { name: string } | undefined;
  addListener(event: 'state', listener: () => void): () => void;
}

/** Measures the time from each change of screen to the next frame. */
export const routingInstrumentation = {
  registerNavigationContainer(container: Container): () => void {
    let shown = container.getCurrentRoute()?.name;
    return container.addListener('state', () => {
      const name = container.getCurrentRoute()?.name;
      if (name === undefined || name === shown) return;
      shown = name;
      const span = startSpan({ name, op: 'navigation' });
      requestAnimationFrame(() => endSpan(span));
    });
  },
};
