import { render } from '@testing-library/react';

import { MessageText } from './MessageText';
import { withoutFormatting } from './read-formatting';

const GUIDE = 'https://kiv.test/x?a=1&b=2';

test.each([
  [
    'headings, lists and stresses',
    '# Week 1\n**Eat** *one* plant\n- kale\n\n3. beans\n4. peas',
    'Week 1Eat one plant•kale3.beans4.peas',
  ],
  [
    'what only looks like formatting',
    'Ann\n---\n~5–~7 km, 2 < 3 & <b>\n> 10 g\n[a]: b',
    'Ann\n---\n~5–~7 km, 2 < 3 & <b>\n> 10 g\n[a]: b',
  ],
  [
    'amounts, dates and numbers as they were written',
    'Take 2*500 mg and 3*10 mg\n\n12. Test\n14. Send it\n\n- 0.5 kg',
    'Take 2*500 mg and 3*10 mg12.Test14.Send it-0.5 kg',
  ],
  [
    'links to pages',
    `See ${GUIDE}, www.kiv.test or [this](${GUIDE})`,
    `See ${GUIDE}, www.kiv.test or this`,
    GUIDE,
    'http://www.kiv.test',
    GUIDE,
  ],
  [
    'where a link leads, whatever address its name claims',
    `[kiv.test/log-in](${GUIDE}) [kiv.\u200Btest](${GUIDE}) [kiv․test](${GUIDE}) [this](WWW.kiv.test)`,
    `${GUIDE} ${GUIDE} ${GUIDE} this`,
    GUIDE,
    GUIDE,
    GUIDE,
    'http://WWW.kiv.test',
  ],
  [
    'lists without end as they were written',
    `${'- '.repeat(2499)}x`,
    `${'•'.repeat(6)}${'- '.repeat(2493)}x`,
  ],
  [
    'no links to what an app would carry out',
    '[Tap](javascript:alert(1)) [here](kiv://log-out)',
    '[Tap](javascript:alert(1)) [here](kiv://log-out)',
  ],
])('shows %s', (_what, text, shown, ...addresses) => {
  const { container } = render(<MessageText text={text} />);
  expect(container.textContent).toBe(shown);
  expect([...container.querySelectorAll('a')].map((link) => link.getAttribute('href'))).toEqual(addresses);
});

test('a quote has the words alone', () => {
  expect(withoutFormatting('## Week 1\n- **beans**\n- kale\nor [peas](https://kiv.test)')).toBe(
    'Week 1 beans kale or peas',
  );
});
