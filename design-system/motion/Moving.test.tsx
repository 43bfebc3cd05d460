import { render } from '@testing-library/react';
import { Activity } from 'react';

import { FadeIn } from './FadeIn';

test("content that has faded in doesn't fade in again when its screen comes back into view", () => {
  const animate = jest.spyOn(Element.prototype, 'animate');
  const draw = (mode: 'visible' | 'hidden') => (
    <Activity mode={mode}>
      <FadeIn mountOrder={3} />
    </Activity>
  );
  const { rerender } = render(draw('visible'));
  const timing = () => animate.mock.lastCall?.[1];
  expect(timing()).toMatchObject({ delay: 176, duration: 250 });

  rerender(draw('hidden'));
  rerender(draw('visible'));
  expect(animate).toHaveBeenCalledTimes(2);
  expect(timing()).toMatchObject({ delay: 0, duration: 0 });
});
