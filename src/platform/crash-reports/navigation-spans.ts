import { endSpan, startSpan } from './spans';

interface Container {
  getCurrentRoute(): { name: string } | undefined;
  addListener(event: 'state', listener: () => void): () => void;
}

/** Times how long each screen takes from its navigation until it is first drawn. */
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
