import { render } from '@testing-library/react';

import { DSSemiCircularScore } from './DSSemiCircularScore';

/** Returns how much of a whole circle the arc fills, or `null` if only the track is drawn. */
function readArc() {
  const arc = document.querySelectorAll('circle')[1];
  if (!arc) return null;
  const length = Number(arc.getAttribute('stroke-dasharray')!.split(' ')[0]);
  return Number((1 - parseFloat(arc.style.strokeDashoffset) / length).toFixed(3));
}

test.each([
  [undefined, '-', null],
  [-20, '-', null],
  [0, '0', null],
  [40, '40', 0.4],
  [74.6, '74.6', 0.746],
  [90, '90', 0.75],
])('a score of %p reads "%s" and fills %p of a circle', (score, text, arc) => {
  const { container } = render(<DSSemiCircularScore score={score} />);
  expect(container.textContent).toBe(text);
  expect(readArc()).toBe(arc);
});
