import { waitFor } from '@testing-library/react';
import { leaveUnanswered, startBackend } from 'test/backend';

import { repeatFailedQueries } from '~/services/base/repeat-failed-queries';

import { joinPages, socialGatewayEndpoints } from './endpoints';
import { participantEndpoints } from './participant-endpoints';
import type { CommunityPost } from './types';

const {
  deletePost,
  editPost,
  followGroup,
  getGroups,
  getGroupsJoined,
  getPost,
  getPosts,
  postComment,
  postCommentReply,
  postPost,
  removeUpvoteFromPost,
  upvotePost,
} = socialGatewayEndpoints.endpoints;
const { getNotifications, markNotificationsAsSeen, postUserConsent } = participantEndpoints.endpoints;

const PICTURE = 'http://localhost/cms/pictures/pre-defined-meals/oatmeal.jpeg';
const club = { groupId: 'plant_count', sort: 'LATEST_PUBLISHED_FIRST' as const };

async function startInClub(username = 'rosa') {
  const { store, control, log } = await startBackend(username);
  const { dispatch } = store;
  await dispatch(getPosts.initiate(club));
  const posts = () => joinPages(getPosts.select(club)(store.getState()).data?.pages);
  const write = (text_content: string, more = {}) => {
    const createPostRequest = { group_id: club.groupId, text_content, ...more };
    return dispatch(postPost.initiate({ createPostRequest })).unwrap();
  };
  const next = () => dispatch(getPosts.initiate(club, { direction: 'forward' }));
  return { store, dispatch, control, log, posts, write, next };
}

/** Holds back the next request until `send` is called. */
function holdRequest() {
  const { fetch } = globalThis;
  const { promise: isSent, resolve: send } = Promise.withResolvers<void>();
  globalThis.fetch = (input) => {
    globalThis.fetch = fetch;
    return isSent.then(() => fetch(input));
  };
  return { send, isHeld: () => waitFor(() => expect(globalThis.fetch).toBe(fetch)) };
}

test('a list with several loaded pages reloads from the first page', async () => {
  const { dispatch, posts, write, next, log } = await startInClub();
  const before = posts().length;
  for (let number = 1; number <= 26; number += 1) await write(`Post ${number}`);
  await waitFor(() => expect(posts()[0]?.text_content).toBe('Post 26'));
  expect(posts()).toHaveLength(25);
  await next();
  expect(posts()).toHaveLength(26 + before);

  const fresh = await write('Fresh', { recipe: { id: 'three-bean-chilli', country: 'GB' } });
  await waitFor(() => expect(posts()[0]).toMatchObject({ text_content: 'Fresh', recipe: { country: 'GB' } }));
  expect(posts()).toHaveLength(27 + before);
  await dispatch(deletePost.initiate({ postId: fresh.id })).unwrap();
  await waitFor(() => expect(posts()[0]?.text_content).toBe('Post 26'));
  expect(log).toEqual([]);
});

test('a next page that failed to load is requested again', async () => {
  const { dispatch, control, posts, write, next } = await startInClub();
  for (let number = 1; number <= 25; number += 1) await write(`Post ${number}`);
  await waitFor(() => expect(posts()[0]?.text_content).toBe('Post 25'));
  await control({ fault: '500', path: '/groups/', times: 1 });
  await next();
  expect(posts()).toHaveLength(25);
  dispatch(repeatFailedQueries());
  await waitFor(() => expect(posts().length).toBeGreaterThan(25));
});

test('a post can contain a picture, which stays if only the text changes', async () => {
  const { dispatch, write, posts } = await startInClub();
  const file = { uri: PICTURE, name: 'oatmeal.jpeg', type: 'image/jpeg' };
  const { id: postId, image_url } = await write('Look!', { file });
  expect((await fetch(image_url!)).headers.get('content-type')).toBe('image/jpeg');
  const change = (delete_existing_image: boolean) => ({
    postId,
    editPostRequest: { text_content: 'Look at this!', delete_existing_image },
  });
  expect((await dispatch(editPost.initiate(change(false))).unwrap()).image_url).toBeTruthy();
  expect((await dispatch(editPost.initiate(change(true))).unwrap()).image_url).toBeNull();
  await waitFor(() => expect(posts()[0]?.text_content).toBe('Look at this!'));
});

test('a changed post is updated in its list, even if the service sends null for empty fields', async () => {
  const { dispatch, write, posts } = await startInClub();
  const { id: postId, ...post } = await write('Rye');
  await waitFor(() => expect(posts()[0]?.id).toBe(postId));
  const changed = { ...post, id: postId, text_content: 'Rye bread', upvotes: null, replies: null };
  jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(Response.json(changed));
  const editPostRequest = { text_content: 'Rye bread', delete_existing_image: false };
  await dispatch(editPost.initiate({ postId, editPostRequest })).unwrap();
  await waitFor(() => expect(posts()[0]?.text_content).toBe('Rye bread'));
  expect(posts()[0]).toMatchObject({ upvotes: {}, replies: [] });
});

test('posts and consents without a response time out, and can be sent again', async () => {
  const { dispatch, write } = await startInClub();
  const hearAgain = leaveUnanswered();
  jest.useFakeTimers();
  const writing = expect(write('Hello?')).rejects.toBeDefined();
  const createUserConsentRequest = { consented: true, responded_at: new Date().toISOString() };
  const consenting = dispatch(postUserConsent.initiate({ createUserConsentRequest }));
  await jest.advanceTimersByTimeAsync(60_000);
  await writing;
  expect((await consenting).error).toBeDefined();
  jest.useRealTimers();
  hearAgain();
  await write('Hello?');
});

test('joining and reacting show immediately, and are undone if the service refuses', async () => {
  const { store, dispatch, control, posts } = await startInClub('tessa');
  await dispatch(getGroups.initiate());
  await dispatch(getGroupsJoined.initiate());
  const group = () =>
    getGroups
      .select()(store.getState())
      .data?.find(({ id }) => id === 'baking');
  const joining = dispatch(followGroup.initiate({ groupId: 'baking' }));
  expect(group()).toMatchObject({ has_joined: true, number_of_members: 3 });
  await joining.unwrap();
  const joined = () =>
    getGroupsJoined
      .select()(store.getState())
      .data?.map(({ id }) => id);
  await waitFor(() => expect(joined()).toContain('baking'));

  const [post] = posts();
  const { id: postId } = post!;
  await dispatch(getPost.initiate({ postId }));
  const upvotes = () => [posts()[0]?.upvotes, getPost.select({ postId })(store.getState()).data?.upvotes];
  const react = (upvote_type: string) =>
    dispatch(upvotePost.initiate({ postId, createUpvoteRequest: { upvote_type } }));
  await react('LOVE').unwrap();
  await react('CELEBRATE').unwrap();
  const reacted = { LOVE: { count: 1, user_upvoted: false }, CELEBRATE: { count: 2, user_upvoted: true } };
  expect(upvotes()).toMatchObject([reacted, reacted]);
  const fresh = await dispatch(getPost.initiate({ postId }, { forceRefetch: true })).unwrap();
  expect(fresh.upvotes).toMatchObject(reacted);

  await control({ fault: '500', path: '/socialgateway-service' });
  await Promise.all([
    dispatch(removeUpvoteFromPost.initiate({ postId })),
    dispatch(followGroup.initiate({ groupId: 'family' })),
  ]);
  await waitFor(() => expect(upvotes()).toMatchObject([reacted, reacted]));
});

test('a reaction that is refused late is removed from its own post, even if that has moved', async () => {
  const { dispatch, control, posts, write } = await startInClub('paula');
  const { id: postId, upvotes } = posts()[0]!;
  await control({ fault: '500', path: 'upvote' });
  const { send, isHeld } = holdRequest();
  const reacting = dispatch(upvotePost.initiate({ postId, createUpvoteRequest: { upvote_type: 'FUNNY' } }));
  await isHeld();
  await write('Fresh');
  await dispatch(getPosts.initiate(club, { forceRefetch: true }));
  send();
  await reacting;
  expect(posts()[0]?.upvotes).toEqual({});
  expect(posts()[1]).toMatchObject({ id: postId, upvotes });
});

test('a reaction stays visible if its post was loaded before the reaction was saved', async () => {
  const { dispatch, posts } = await startInClub('paula');
  const { id: postId } = posts()[0]!;
  const { send, isHeld } = holdRequest();
  const reacting = dispatch(upvotePost.initiate({ postId, createUpvoteRequest: { upvote_type: 'FUNNY' } }));
  await isHeld();
  await dispatch(getPost.initiate({ postId }));
  send();
  await reacting;
  expect(posts()[0]?.upvotes).toMatchObject({ FUNNY: { count: 1, user_upvoted: true } });
});

test('a club stays joined if the clubs were loaded before that was saved', async () => {
  const { store, dispatch } = await startInClub('tessa');
  await dispatch(getGroups.initiate());
  const { send, isHeld } = holdRequest();
  const joining = dispatch(followGroup.initiate({ groupId: 'baking' }));
  await isHeld();
  await dispatch(getGroups.initiate(undefined, { forceRefetch: true }));
  send();
  await joining;
  const clubs = getGroups.select()(store.getState()).data;
  expect(clubs?.find(({ id }) => id === 'baking')).toMatchObject({ has_joined: true, number_of_members: 3 });
});

test('a comment updates the number of answers in the list, and notifies the author of the post', async () => {
  const { dispatch, store, posts } = await startInClub('paula');
  const [post] = posts();
  // Loads the post as its own screen does, where members answer it.
  await dispatch(getPost.initiate({ postId: post!.id }));
  const ask = jest.spyOn(globalThis, 'fetch');
  const answer = { post_id: post!.id, text_content: 'Me too!' };
  const comment = await dispatch(postComment.initiate({ createCommentRequest: answer })).unwrap();
  await waitFor(() => expect(posts()[0]?.total_replies_count).toBe(post!.total_replies_count + 1));
  const reply = { commentId: comment.id, createCommentRequest: { ...answer, post_id: comment.id } };
  await dispatch(postCommentReply.initiate(reply)).unwrap();
  await waitFor(() => expect(posts()[0]?.total_replies_count).toBe(post!.total_replies_count + 2));
  expect(ask.mock.calls.filter(([request]) => (request as Request).url.includes('/groups/'))).toEqual([]);

  const list = () => getNotifications.select()(store.getState()).data;
  const [first] = await dispatch(getNotifications.initiate()).unwrap();
  expect(first).toMatchObject({ is_seen: false, title: 'Rosa replied to you' });
  await dispatch(markNotificationsAsSeen.initiate({ body: [first!.id, 'unknown'] })).unwrap();
  expect(list()?.[0]?.is_seen).toBe(true);
  const again = await dispatch(getNotifications.initiate(undefined, { forceRefetch: true })).unwrap();
  expect(again[0]?.is_seen).toBe(true);
});

test('an answered post moves to the top of the list by activity, where later changes also show', async () => {
  const { dispatch, store } = await startInClub('paula');
  const byActivity = { ...club, sort: 'LATEST_ACTIVITY_FIRST' as const };
  await dispatch(getPosts.initiate(byActivity));
  const posts = () => joinPages(getPosts.select(byActivity)(store.getState()).data?.pages);
  const { id: postId, total_replies_count: before } = posts().at(-1)!;
  await dispatch(getPost.initiate({ postId }));
  const createCommentRequest = { post_id: postId, text_content: 'Me too!' };
  for (const answers of [1, 2]) {
    await dispatch(postComment.initiate({ createCommentRequest })).unwrap();
    await waitFor(() =>
      expect(posts()[0]).toMatchObject({ id: postId, total_replies_count: before + answers }),
    );
  }
  await dispatch(upvotePost.initiate({ postId, createUpvoteRequest: { upvote_type: 'FUNNY' } })).unwrap();
  expect(posts()[0]?.upvotes).toMatchObject({ FUNNY: { user_upvoted: true } });
});

test('a post that moved to a later page is listed once, in its first position', () => {
  const post = (id: string, text_content = '') => ({ id, text_content }) as CommunityPost;
  const pages = [
    [post('a'), post('b', 'old')],
    [post('b', 'new'), post('c')],
  ];
  expect(joinPages(pages)).toEqual([post('a'), post('b', 'new'), post('c')]);
});
