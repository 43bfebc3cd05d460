import { readTimelinePages } from '~/domain/test-programme/timeline-pages';

import { startTestBackend } from '../test-backend.ts';

test('every lesson of the timeline has something to read', async () => {
  const { call } = await startTestBackend();
  const lessons = readTimelinePages({ cms: '', helpCentre: '' })
    .flat()
    .filter(({ contentType, typeformId }) => contentType === 'lesson' && typeformId);
  expect(lessons.length).toBeGreaterThan(0);
  const blank: string[] = [];
  for (const { name, typeformId } of lessons) {
    const { body } = await call(null, 'GET', `/website/typeform/to/${typeformId}`);
    if (!body.includes('<button>Done</button>')) blank.push(name);
  }
  expect(blank).toEqual([]);
});
