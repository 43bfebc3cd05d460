import { render } from '@testing-library/react';

import { MessageText } from './MessageText';
import { withoutFormatting } from './read-formatting';

const GUIDE = 'https://kiv.test/x?a=1&b=2';

test.each([
  [
    'headings, lists, bold and italic text',
    '# Week 1\n**Eat** *one* plant\n- kale\n\n3. beans\n4. peas',
    'Week 1Eat one plant•kale3.beans4.peas',
  ],
  [
    'signs that only look like formatting as they were written',
    'Ann\n---\n~5–~7 km, 2 < 3 & <b>\n> 10 g\n[a]: b',
    'Ann\n---\n~5–~7 km, 2 < 3 & <b>\n> 10 g\n[a]: b',
  ],
  [
    'amounts, dates and numbers as they were written',
    'Take 2*500 mg and 3*10 mg\n\n12. Test\n14. Send it\n\n- 0.5 kg',
    'Take 2*500 mg and 3*10 mg12.Test14.Send it-0.5 kg',
  ],
  [
    'links to web pages',
    `See ${GUIDE}, www.kiv.test or [this](${GUIDE})`,
    `See ${GUIDE}, www.kiv.test or this`,
    GUIDE,
    'http://www.kiv.test',
    GUIDE,
  ],
  [
    'the real address of a link whose name looks like another one',
    `[kiv.test/log-in](${GUIDE}) [kiv.\u200Btest](${GUIDE}) [kiv․test](${GUIDE}) [this](WWW.kiv.test)`,
    `${GUIDE} ${GUIDE} ${GUIDE} this`,
    GUIDE,
    GUIDE,
    GUIDE,
    'http://WWW.kiv.test',
  ],
  [
    'only the first levels of an endlessly nested list',
    `${'- '.repeat(2499)}x`,
    `${'•'.repeat(6)}${'- '.repeat(2493)}x`,
  ],
  [
    'no links that could run a script or trigger something in an app',
    '[Tap](javascript:alert(1)) [here](kiv://log-out)',
    '[Tap](javascript:alert(1)) [here](kiv://log-out)',
  ],
])('shows %s', (_what, text, shown, ...addresses) => {
  const { container } = render(<MessageText text={text} />);
  expect(container.textContent).toBe(shown);
  expect([...container.querySelectorAll('a')].map((link) => link.getAttribute('href'))).toEqual(addresses);
});

test('quotes show a message without its formatting', () => {
  expect(withoutFormatting('## Week 1\n- **beans**\n- kale\nor [peas](https://kiv.test)')).toBe(
    'Week 1 beans kale or peas',
  );
});
