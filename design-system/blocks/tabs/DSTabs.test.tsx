import { fireEvent, render, screen } from '@testing-library/react';

import { DSText } from '../text/DSText';
import { DSTabs } from './DSTabs';

const contentOf = (text: string) => <DSText typography="p2Light">{text}</DSText>;

test('shows the content of the tab that was pressed last', () => {
  const onTabChange = jest.fn();
  const tabs = [{ title: 'Foods', content: contentOf('Apple') }, { title: 'Recipes' }];
  render(<DSTabs tabs={tabs} initialIndex={-1} onTabChange={onTabChange} />);
  expect(screen.queryByRole('tab', { selected: true })).toBeNull();
  expect(screen.queryByText('Apple')).toBeNull();

  fireEvent.click(screen.getByRole('tab', { name: 'Foods' }));
  screen.getByRole('tab', { name: 'Foods', selected: true });
  screen.getByText('Apple');

  fireEvent.click(screen.getByRole('tab', { name: 'Recipes' }));
  expect(screen.queryByText('Apple')).toBeNull();
  expect(onTabChange.mock.calls).toEqual([[0], [1]]);
});
