import { render, screen } from '@testing-library/react';

import { DSFoodResponseCard } from './DSFoodResponseCard';

test.each([
  [{ score: 49.6 }, 'Good'],
  [{ score: 24.4 }, 'Bad'],
  [{}, 'No data'],
  [{ score: 90, hasNoData: true }, 'No data'],
  [{ score: 90, hasNoData: true, isComingSoon: true }, 'Coming soon*'],
])('with %o, the card says "%s"', (state, verdict) => {
  render(<DSFoodResponseCard type="blood-fat" {...state} />);
  screen.getByText('Blood fat');
  screen.getByText(verdict);
});
