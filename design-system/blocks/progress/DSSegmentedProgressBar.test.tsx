import { render } from '@testing-library/react';

import { DSSegmentedProgressBar } from './DSSegmentedProgressBar';

test('fills each segment by its own value, and treats values above 1 as full', () => {
  const { container, rerender } = render(<DSSegmentedProgressBar progressSegments={[1.4, 0.5, undefined]} />);
  const filled = () =>
    [...container.firstElementChild!.children].map(
      (segment) => (segment.firstElementChild as HTMLElement).style.transform,
    );
  expect(filled()).toEqual(['scaleX(1)', 'scaleX(0.5)', 'scaleX(0)']);

  rerender(<DSSegmentedProgressBar progressSegments={[0.2, 1, 0.9]} />);
  expect(filled()).toEqual(['scaleX(0.2)', 'scaleX(1)', 'scaleX(0.9)']);
});
