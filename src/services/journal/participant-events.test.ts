import { waitFor } from '@testing-library/react';
import { startBackend } from 'test/backend';

import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import type { ParticipantEvent } from '~/domain/test-programme/participant-events';
import { getBreadcrumbs, getCrashReports } from '~/platform/crash-reports/reports';
import { ParticipantEventSelectors, setAllParticipantEvents } from '~/store/slices/journal';

import {
  deleteParticipantEvent,
  getParticipantEvents,
  submitParticipantEvent,
  updateParticipantEvent,
} from './participant-event-thunks';

const { BoxScanned, LessonGoForGreen } = ParticipantEventKey;

/** Returns a list to which all later POST requests are added. */
function watchPosts() {
  const posts: { path: string; body: unknown }[] = [];
  const { fetch } = globalThis;
  globalThis.fetch = async (input) => {
    const { method, url } = input as Request;
    if (method === 'POST') posts.push({ path: url, body: await (input as Request).clone().json() });
    return fetch(input);
  };
  return posts;
}

/** A member on day 3 of the test, without any events. */
const newcomer = {
  username: 'olive',
  firstName: 'Olive',
  about: 'nothing done yet',
  role: 'PREMIUM',
  studyDay: 3,
  events: [],
} as const;

it('keeps the events in the store and the backend in sync, and tracks them', async () => {
  const { store, control, log } = await startBackend(newcomer);
  const known = () => ParticipantEventSelectors.selectAll(store.getState());
  const posts = watchPosts();

  const scanned = await store.dispatch(submitParticipantEvent({ event_type: BoxScanned })).unwrap();
  const { body } = posts[0]!;
  expect(body).toMatchObject({ event_type: BoxScanned, level: 0, test_configuration_id: null });
  expect(body).not.toHaveProperty('value');
  expect(getBreadcrumbs().at(-1)).toMatchObject({ message: 'task_completed' });

  await control({ fault: '500', path: 'tracked_content' });
  const lesson = { event_type: LessonGoForGreen, isLesson: true, value: 'x', test_config_id: 'retest' };
  expect(await store.dispatch(submitParticipantEvent(lesson)).unwrap()).toMatchObject({
    value: 'x',
    test_configuration_id: 'retest',
  });
  expect(getBreadcrumbs().at(-1)).toMatchObject({ message: 'lesson_completed' });
  await waitFor(() => expect(getCrashReports().at(-1)?.title).toBe('UserContentTrackerService Error'));
  expect(posts.at(-1)).toMatchObject({
    path: expect.stringMatching(/tracked_content$/),
    body: { content_id: LessonGoForGreen, content_type: 'STRUCTURED_CONTENT', interaction_type: 'COMPLETED' },
  });

  const measured_at = '2025-03-04T08:00:00.000Z';
  await store.dispatch(updateParticipantEvent({ ...scanned, measured_at })).unwrap();
  expect(known()).toHaveLength(2);
  const before = known();
  store.dispatch(setAllParticipantEvents([]));
  await store.dispatch(getParticipantEvents()).unwrap();
  expect(known()).toEqual(before);

  await store.dispatch(deleteParticipantEvent(scanned.id)).unwrap();
  // Repeats the request, as if the first response had been lost.
  await store.dispatch(deleteParticipantEvent(scanned.id)).unwrap();
  expect(known().map(({ event_type }) => event_type)).toEqual([LessonGoForGreen]);
  expect(log).toEqual([]);
});

it('saves a changed event again if another phone has deleted it', async () => {
  const { store } = await startBackend(newcomer);
  const scanned = await store.dispatch(submitParticipantEvent({ event_type: BoxScanned })).unwrap();
  await store.dispatch(deleteParticipantEvent(scanned.id)).unwrap();
  const measured_at = '2025-03-04T08:00:00.000Z';
  await store.dispatch(updateParticipantEvent({ ...scanned, measured_at })).unwrap();
  const { results } = await store.dispatch(getParticipantEvents()).unwrap();
  expect(results).toMatchObject([{ event_type: BoxScanned, measured_at }]);
});

it('saves an event once, even if it is sent again after a lost response', async () => {
  const { store } = await startBackend(newcomer);
  const { fetch } = globalThis;
  globalThis.fetch = async (input) => {
    await fetch(input);
    throw new TypeError('Failed to fetch');
  };
  const lesson = { event_type: LessonGoForGreen };
  await expect(store.dispatch(submitParticipantEvent(lesson)).unwrap()).rejects.toBe('Network error');
  globalThis.fetch = fetch;
  await store.dispatch(submitParticipantEvent(lesson)).unwrap();
  await store.dispatch(getParticipantEvents()).unwrap();
  expect(ParticipantEventSelectors.selectAll(store.getState())).toHaveLength(1);
});

it('keeps an event that was added while the events were loading', async () => {
  const { store } = await startBackend(newcomer);
  const { fetch } = globalThis;
  const { promise: isRead, resolve: read } = Promise.withResolvers<void>();
  const { promise: mayArrive, resolve: letArrive } = Promise.withResolvers<void>();
  globalThis.fetch = async (input) => {
    const answer = await fetch(input);
    if ((input as Request).method !== 'GET') return answer;
    read();
    await mayArrive;
    return answer;
  };
  const loading = store.dispatch(getParticipantEvents()).unwrap();
  await isRead;
  await store.dispatch(submitParticipantEvent({ event_type: BoxScanned })).unwrap();
  letArrive();
  await loading;
  expect(ParticipantEventSelectors.selectTotal(store.getState())).toBe(1);
});

it.each([
  ['all pages, however short', [2, 2, 1], 5],
  ['no page after an empty one', [2, 0], 2],
])('loads %s', async (_case, sizes, total) => {
  const { store } = await startBackend(newcomer);
  const asked: string[] = [];
  globalThis.fetch = async (input) => {
    const offset = Number(new URL((input as Request).url).searchParams.get('offset'));
    const size = sizes[asked.length] ?? 1;
    asked.push(String(offset));
    const results = Array.from({ length: size }, (_, index): Partial<ParticipantEvent> => {
      const id = String(offset + index);
      return { id, created_at: id };
    });
    return Response.json({ count: 5, results });
  };
  await store.dispatch(getParticipantEvents()).unwrap();
  expect(ParticipantEventSelectors.selectTotal(store.getState())).toBe(total);
  expect(asked).toEqual(sizes.map((_, page) => String(page * 2)));
});
