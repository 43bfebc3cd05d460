import { render, screen } from '@testing-library/react';
import { Component, type ReactNode } from 'react';

import { rememberLinkedScreen } from '~/shared/deep-links/linked-screen';

import { LinkedScreenBoundary } from './LinkedScreenBoundary';

/** Stands in for the app's own error boundary. */
class App extends Component<{ children: ReactNode }> {
  override state = { isBroken: false };
  static getDerivedStateFromError = () => ({ isBroken: true });
  override render = () => (this.state.isBroken ? 'Something went wrong' : this.props.children);
}

function Recipe({ name }: { name?: string }) {
  if (!name) throw new Error('No recipe');
  return name;
}

test("a screen is only closed without an error message if a link couldn't open it", () => {
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  rememberLinkedScreen('Recipe');
  const leave = jest.fn();
  const recipe = (name?: string) => (
    <App>
      <LinkedScreenBoundary name="Recipe" leave={leave}>
        <Recipe name={name} />
      </LinkedScreenBoundary>
    </App>
  );
  const { rerender, unmount } = render(recipe('Soup'));
  rerender(recipe());
  screen.getByText('Something went wrong');
  expect(leave).not.toHaveBeenCalled();
  unmount();

  render(recipe());
  expect(leave).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Something went wrong')).toBeNull();
});
