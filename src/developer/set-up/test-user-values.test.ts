import { buildCreateUserRequest, readStudyDay } from './test-user-values';

test.each([
  ['150', 100],
  ['-3', 0],
  ['7a', 7],
  ['12.7', 12],
  ['', 0],
  ['day', 0],
])('the typed day "%s" counts as %s', (text, day) => {
  expect(readStudyDay(text)).toBe(day);
});

test('the request for a new user only contains what was chosen', () => {
  const values = { day: 0, password: '', country: 'US', studyType: 'PRODUCT1_P3' } as const;
  expect(buildCreateUserRequest(values)).toEqual({ country: 'US', is_study: true });
  expect(
    buildCreateUserRequest({ ...values, day: 1, password: ' a', studyType: 'PRODUCT1', country: 'GB' }),
  ).toEqual({ country: 'GB', is_study: false, study_day: 1, password: ' a' });
});
