import { render, screen } from '@testing-library/react';

import { DSText } from '../text/DSText';
import { DSAccordion } from './DSAccordion';

test('renders its content only while it is open, even when it opens again', () => {
  const accordion = (isExpanded: boolean) => (
    <DSAccordion isExpanded={isExpanded}>
      <DSText typography="p2Light">Ingredients</DSText>
    </DSAccordion>
  );
  const { rerender } = render(accordion(false));
  for (const isExpanded of [false, true, false, true]) {
    rerender(accordion(isExpanded));
    expect(screen.queryAllByText('Ingredients')).toHaveLength(isExpanded ? 1 : 0);
  }
});
