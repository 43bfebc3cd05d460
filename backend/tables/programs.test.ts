import { programs } from './programs.ts';

test("no programme ends with a result task, because the app wouldn't celebrate its end", () => {
  const lastTasks = programs.map(({ levels }) => levels.at(-1)?.tasks.at(-1)?.type);
  expect(lastTasks).not.toContain('RESULT');
});
