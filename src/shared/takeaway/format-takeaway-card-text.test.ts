import { formatTakeawayCardText } from './format-takeaway-card-text';

it('drops emoji codes, and turns single line breaks into paragraphs', () => {
  expect(formatTakeawayCardText(' Great :green_apple: choice!  \nMore fibre\n\nnext time ')).toBe(
    'Great choice!\n\nMore fibre next time',
  );
});
