import { programs } from './programs.ts';

test('no programme ends with a result: played back elsewhere in the app, it would be the end without a celebration', () => {
  const lastTasks = programs.map(({ levels }) => levels.at(-1)?.tasks.at(-1)?.type);
  expect(lastTasks).not.toContain('RESULT');
});
