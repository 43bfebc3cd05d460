import { render, waitFor } from '@testing-library/react';

import { DSIcon, isDSIconName, type IconName } from './DSIcon';

it('shows an icon, even if its drawing loads later, and shows nothing for an unknown name', async () => {
  const { container, rerender } = render(<DSIcon name="Plus" />);
  expect(container.querySelector('path')).not.toBeNull();

  rerender(<DSIcon name="Target" size="l" padding={8} />);
  expect(container.querySelector('path')).toBeNull();
  expect(container.firstElementChild).not.toBeNull();
  await waitFor(() => expect(container.querySelector('path')).not.toBeNull());

  expect(isDSIconName('LoadingSimple')).toBe(false);
  rerender(<DSIcon name={'LoadingSimple' as IconName} />);
  expect(container.firstElementChild).toBeNull();
});
