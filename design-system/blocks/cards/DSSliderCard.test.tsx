import { fireEvent, render, screen } from '@testing-library/react';

import { DSSliderCard } from './DSSliderCard';

test('shows a value only once the member has chosen one, and shows the error message', () => {
  const hear = jest.fn();
  const card = (errorMessage?: string) => (
    <DSSliderCard text="How hungry?" viewKey="hunger" onValueChange={hear} errorMessage={errorMessage} />
  );
  const { rerender } = render(card('Required'));
  expect(screen.getByRole('alert').textContent).toBe('Required');
  expect(screen.queryByText('5')).toBeNull();

  fireEvent.keyDown(screen.getByRole('slider', { name: 'How hungry?' }), { key: 'ArrowRight' });
  screen.getByText('6');
  expect(hear).toHaveBeenLastCalledWith(6);
  rerender(card());
  expect(screen.queryByRole('alert')).toBeNull();
});
