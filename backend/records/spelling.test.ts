import { spellFor } from './spelling.ts';

test('members outside Britain read their own spelling; ids and addresses stay', () => {
  const record = {
    id: 'yoghurt',
    src: 'https://kiv.test/yoghurt.jpeg',
    texts: ['Fibre and yoghurt', 'More fibre'],
  };
  expect(spellFor('EN', record)).toEqual({ ...record, texts: ['Fiber and yogurt', 'More fiber'] });
  expect(spellFor('en-GB', record)).toEqual(record);
});
