import { sampleEmail } from '../../samples/sample-members.ts';
import { startTestBackend } from '../../test-backend.ts';

const COMMUNITY = '/gateway/socialgateway-service/public';
const MINUTE = 60_000;
const YEAR = 365 * 24 * 60 * MINUTE;
const PNG = Buffer.from('89504e470d0a1a0a', 'hex');

async function start() {
  const clock = { time: Date.now() };
  const { backend, call, tokenOf } = await startTestBackend({ trueTime: () => clock.time });
  /** Sends a post or comment. All calls use the same idempotency key, so that only one item is created. */
  const write = async (kind: 'posts' | 'comments', fields: Record<string, string>) => {
    const body = new FormData();
    for (const [name, value] of Object.entries(fields)) body.append(name, value);
    body.append('file', new File([PNG], 'plants.png'));
    const headers = { authorization: `Bearer ${await tokenOf('rosa')}`, 'idempotency-key': 'rosas-post' };
    const response = await backend.request(`${COMMUNITY}/${kind}`, { method: 'POST', headers, body });
    return { status: response.status, post: await response.json() };
  };
  const send = (text: string) => write('posts', { group_id: 'plant_count', text_content: text });
  const statusOf = async (picture: string) => (await call(null, 'GET', picture)).status;
  return { call, clock, send, statusOf, write };
}

test('the address of a picture doesn’t show whose it is, and works until the post is deleted or gets another picture', async () => {
  const { call, clock, send, statusOf } = await start();
  const { image_url: first } = (await send('Look')).post;
  const { image_url: second } = (await send('Look')).post;
  const claims = String(new URL(second).pathname.split('.')[1]);
  expect(Buffer.from(claims, 'base64url').toString()).not.toContain('rosa');
  expect([await statusOf(first), await statusOf(second)]).toEqual([404, 200]);
  clock.time += MINUTE;
  expect((await call('rosa', 'GET', `${COMMUNITY}/posts/rosas-post`)).body.image_url).toBe(second);
  clock.time += 2 * YEAR;
  expect(await statusOf(second)).toBe(200);
  clock.time -= 2 * YEAR;
  await call('rosa', 'DELETE', `${COMMUNITY}/posts/rosas-post`);
  expect(await statusOf(second)).toBe(404);
});

test('lists and notifications show “Photo” for a picture without text', async () => {
  const { call, send, write } = await start();
  await write('comments', { post_id: 'sample-post-4' });
  const { body: news } = await call('paula', 'GET', `${COMMUNITY}/notifications`);
  expect(news).toContainEqual(expect.objectContaining({ id: 'rosas-post', description: 'Photo' }));
  await call('rosa', 'DELETE', `${COMMUNITY}/comments/rosas-post`);
  await send('');
  const { body: joined } = await call('rosa', 'GET', `${COMMUNITY}/users/groups`);
  expect(joined).toContainEqual(
    expect.objectContaining({ id: 'plant_count', post: expect.objectContaining({ text_content: 'Photo' }) }),
  );
});

test('sending a post again doesn’t move it back or restore it after a coach has moved it or taken it down', async () => {
  const { call, send, statusOf } = await start();
  const { post } = await send('Look');
  await call('stella', 'PUT', `${COMMUNITY}/posts/rosas-post/move`, { group_id: 'baking' });
  const { post: moved } = await send('Look');
  expect(moved).toMatchObject({ published_at: post.published_at, group_id: 'baking' });
  expect(await statusOf(moved.image_url)).toBe(200);
  await call('stella', 'POST', `${COMMUNITY}/posts/rosas-post/flag`);
  expect(await statusOf(moved.image_url)).toBe(404);
  expect((await send('Look')).status).toBe(409);
  const { body } = await call('paula', 'GET', `${COMMUNITY}/posts/rosas-post`);
  expect(body).toMatchObject({ status: 'FLAGGED_BY_COACH', text_content: '' });
  await call('paula', 'POST', `${COMMUNITY}/groups/baking/join`);
  const { body: joined } = await call('paula', 'GET', `${COMMUNITY}/users/groups`);
  expect(joined).toContainEqual(expect.objectContaining({ id: 'baking', post: null }));
});

test('deleting an account also deletes the answers to the member’s posts, with their pictures', async () => {
  const { call, statusOf, write } = await start();
  const { image_url: picture } = (await write('comments', { post_id: 'sample-post-4' })).post;
  expect(await statusOf(picture)).toBe(200);
  const farewell = { email: sampleEmail('paula'), country_code: 'GB', is_test: false };
  await call('paula', 'POST', '/gateway/firebaseauth-service/public/user/me/gdpr/delete', farewell);
  expect(await statusOf(picture)).toBe(404);
});

test('deleting the newest answer moves a post back to its earlier place in the list by activity', async () => {
  const { call, write } = await start();
  const readOrder = async () => {
    const { body } = await call(
      'rosa',
      'GET',
      `${COMMUNITY}/groups/plant_count/posts?sort=LATEST_ACTIVITY_FIRST`,
    );
    return (body as { id: string }[]).map(({ id }) => id);
  };
  expect(await readOrder()).toEqual(['sample-post-1', 'sample-post-2']);
  await write('comments', { post_id: 'sample-post-2' });
  expect(await readOrder()).toEqual(['sample-post-2', 'sample-post-1']);
  await call('rosa', 'DELETE', `${COMMUNITY}/comments/rosas-post`);
  expect(await readOrder()).toEqual(['sample-post-1', 'sample-post-2']);
});

test('only paying members can join clubs, and internal clubs are only for the team', async () => {
  const { call } = await startTestBackend();
  const groups = '/gateway/socialgateway-service/public/groups';
  const enter = async (who: string, club: string) =>
    (await call(who, 'POST', `${groups}/${club}/join`)).status;
  expect(await enter('frank', 'snacking')).toBe(403);
  expect(await enter('lars', 'snacking')).toBe(403);
  expect(await enter('rosa', 'snacking')).toBe(200);
  expect(await enter('rosa', 'internal_kiv_testing')).toBe(404);
  expect(await enter('stella', 'internal_kiv_testing')).toBe(200);
  await call(null, 'POST', '/dev', { flag: 'community_show_internal_clubs', variation: 'treatment' });
  expect(await enter('rosa', 'internal_kiv_testing')).toBe(200);
});
