import type { ThunkDispatch, UnknownAction } from '@reduxjs/toolkit';

import { isNotFound } from '~/services/base/fetch-error';

import { socialGatewayServiceApi, SocialGatewayApiTagTypes } from './client';
import { sendForm } from './form';
import { renewPostIn } from './renew-post';
import type {
  CommunityGroup,
  CommunityPost,
  JoinedCommunityGroup,
  NewComment,
  NewPost,
  PostChange,
  PostSort,
} from './types';
import { changeUpvoteIn } from './upvotes';

const POSTS_ON_A_PAGE = 25;

const { posts, comments, groupsJoined, notifications } = SocialGatewayApiTagTypes;

const allPosts = { type: posts, id: 'LIST' };

const postAt = (id: string) => `/public/posts/${encodeURIComponent(id)}`;
const commentAt = (id: string) => `/public/comments/${encodeURIComponent(id)}`;
const groupAt = (id: string) => `/public/groups/${encodeURIComponent(id)}`;

interface Attempt {
  /** Identifies the content, so that the service saves it only once, even if it is sent again. */
  attempt?: string;
}

const headersOf = (attempt: string | undefined) => (attempt ? { 'Idempotency-Key': attempt } : undefined);

/** Returns the tags of the comments on a post, and of the replies to them. */
const tagsOfReplies = ({ replies }: CommunityPost): { type: typeof comments; id: string }[] =>
  replies.flatMap((reply) => [{ type: comments, id: reply.id }, ...tagsOfReplies(reply)]);

/** Replaces `null`, which real services send for an empty list or record. */
const readPost = (post: CommunityPost): CommunityPost => ({
  ...post,
  upvotes: post.upvotes ?? {},
  replies: (post.replies ?? []).map(readPost),
});

/**
 * Joins all loaded pages into one list. A post that has moved to a later page appears once, in its newer
 * version.
 */
export const joinPages = (pages: readonly CommunityPost[][] = []): CommunityPost[] => [
  ...new Map(pages.flat().map((post) => [post.id, post])).values(),
];

export const socialGatewayEndpoints = socialGatewayServiceApi.injectEndpoints({
  endpoints: (build) => {
    /** Creates an endpoint that joins or leaves a group. */
    const membership = (action: 'join' | 'leave') =>
      build.mutation<unknown, { groupId: string }>({
        query: ({ groupId }) => ({ url: `${groupAt(groupId)}/${action}`, method: 'POST' }),
        invalidatesTags: [groupsJoined],
        async onQueryStarted({ groupId }, { dispatch, queryFulfilled }) {
          let hasChanged = false;
          const show = (has_joined: boolean) =>
            dispatch(
              socialGatewayEndpoints.util.updateQueryData('getGroups', undefined, (groups) => {
                const group = groups.find(({ id }) => id === groupId);
                if (!group || group.has_joined === has_joined) return;
                hasChanged = true;
                group.has_joined = has_joined;
                group.number_of_members += has_joined ? 1 : -1;
              }),
            );
          show(action === 'join');
          await queryFulfilled.then(
            // Repeats the change, because the groups may have been reloaded before it was saved.
            () => show(action === 'join'),
            // Only undoes what this request has changed. If a member joins again and that fails, they stay in
            // the group.
            () => hasChanged && show(action !== 'join'),
          );
        },
      });

    /**
     * Creates an endpoint that sets or removes the member's upvote of an item. The change shows in all lists.
     */
    const upvoting = <Argument extends { createUpvoteRequest?: { upvote_type: string } }>(
      idOf: (argument: Argument) => string,
      itemAt: (id: string) => string,
    ) =>
      build.mutation<unknown, Argument>({
        query: (argument) => ({
          url: `${itemAt(idOf(argument))}/upvote`,
          method: argument.createUpvoteRequest ? 'POST' : 'DELETE',
          body: argument.createUpvoteRequest,
        }),
        async onQueryStarted(argument, { dispatch, getState, queryFulfilled }) {
          const { selectCachedArgsForQuery, updateQueryData } = socialGatewayEndpoints.util;
          const id = idOf(argument);
          /** Changes the upvote in the cache. Returns the type of the member's previous upvote. */
          const show = (type?: string) => {
            let former: string | undefined;
            const change = (items: readonly CommunityPost[]) => {
              former = changeUpvoteIn(items, id, type) ?? former;
            };
            const state = getState();
            for (const one of selectCachedArgsForQuery(state, 'getPost'))
              dispatch(updateQueryData('getPost', one, (post) => change([post])));
            for (const one of selectCachedArgsForQuery(state, 'getComment'))
              dispatch(updateQueryData('getComment', one, (comment) => change([comment])));
            for (const one of selectCachedArgsForQuery(state, 'getPosts'))
              dispatch(updateQueryData('getPosts', one, ({ pages }) => pages.forEach(change)));
            return former;
          };
          const type = argument.createUpvoteRequest?.upvote_type;
          const former = show(type);
          // Repeats or undoes the change in all lists. They may have been reloaded before it was saved, and
          // the item may have moved.
          await queryFulfilled.then(
            () => show(type),
            () => show(former),
          );
        },
      });

    return {
      getGroups: build.query<CommunityGroup[], void>({ query: () => '/public/groups' }),
      getGroupsJoined: build.query<JoinedCommunityGroup[], void>({
        query: () => '/public/users/groups',
        providesTags: [groupsJoined],
      }),
      followGroup: membership('join'),
      leaveGroup: membership('leave'),

      /**
       * Loads the posts page by page. Use `joinPages` to get one list. After a change, reloads from the first
       * page.
       */
      getPosts: build.infiniteQuery<CommunityPost[], { groupId: string; sort: PostSort }, number>({
        extraOptions: { mayBeNull: true },
        infiniteQueryOptions: {
          initialPageParam: 0,
          getNextPageParam: (last, _pages, page) => (last.length < POSTS_ON_A_PAGE ? undefined : page + 1),
        },
        query: ({ queryArg: { groupId, sort }, pageParam }) => ({
          url: `${groupAt(groupId)}/posts`,
          params: { limit: POSTS_ON_A_PAGE, page: pageParam, sort },
        }),
        transformResponse: (page: CommunityPost[] | null) => (page ?? []).map(readPost),
        providesTags: [allPosts],
      }),
      getPost: build.query<CommunityPost, { postId: string; sort?: PostSort }>({
        query: ({ postId, sort }) => ({ url: postAt(postId), params: { sort } }),
        transformResponse: readPost,
        providesTags: (post, _error, { postId: id }) => [
          { type: posts, id },
          ...(post ? tagsOfReplies(post) : []),
        ],
        onQueryStarted: renewInLists,
      }),
      /** Returns the post to which the comment belongs. */
      getPostForComment: build.query<CommunityPost, { commentId: string; sort?: PostSort }>({
        query: (params) => ({ url: '/public/posts', params }),
        transformResponse: readPost,
      }),
      postPost: build.mutation<CommunityPost, Attempt & { createPostRequest: NewPost }>({
        queryFn: sendForm(({ createPostRequest: form, attempt }) => ({
          url: '/public/posts',
          method: 'POST',
          headers: headersOf(attempt),
          form,
        })),
        invalidatesTags: [allPosts, groupsJoined],
      }),
      editPost: build.mutation<CommunityPost, { postId: string; editPostRequest: PostChange }>({
        queryFn: sendForm(({ postId, editPostRequest: form }) => ({
          url: postAt(postId),
          method: 'PUT',
          form,
        })),
        invalidatesTags: (_post, _error, { postId: id }) => [groupsJoined, { type: posts, id }],
        onQueryStarted: renewInLists,
      }),
      deletePost: build.mutation<unknown, { postId: string }>({
        query: ({ postId }) => ({ url: postAt(postId), method: 'DELETE' }),
        // The comments are deleted with their post, and so are the notifications about them.
        invalidatesTags: (_answer, _error, { postId: id }) => [
          allPosts,
          groupsJoined,
          notifications,
          { type: posts, id },
        ],
      }),
      movePost: build.mutation<unknown, { postId: string; movePostRequest: { group_id: string } }>({
        query: ({ postId, movePostRequest: body }) => ({
          url: `${postAt(postId)}/move`,
          method: 'PUT',
          body,
        }),
      }),
      upvotePost: upvoting<{ postId: string; createUpvoteRequest: { upvote_type: string } }>(
        ({ postId }) => postId,
        postAt,
      ),
      removeUpvoteFromPost: upvoting<{ postId: string; createUpvoteRequest?: undefined }>(
        ({ postId }) => postId,
        postAt,
      ),
      flagPost: build.mutation<unknown, { postId: string }>({
        query: ({ postId }) => ({ url: `${postAt(postId)}/flag`, method: 'POST' }),
      }),

      getComment: build.query<CommunityPost, { commentId: string }>({
        query: ({ commentId }) => commentAt(commentId),
        transformResponse: readPost,
        providesTags: (comment, _error, { commentId: id }) => [
          { type: comments, id },
          ...(comment ? tagsOfReplies(comment) : []),
        ],
      }),
      postComment: build.mutation<CommunityPost, Attempt & { createCommentRequest: NewComment }>({
        queryFn: sendForm(({ createCommentRequest: form, attempt }) => ({
          url: '/public/comments',
          method: 'POST',
          headers: headersOf(attempt),
          form,
        })),
        invalidatesTags: (_comment, _error, { createCommentRequest: { post_id: id } }) => [
          { type: posts, id },
        ],
      }),
      postCommentReply: build.mutation<
        CommunityPost,
        Attempt & { commentId: string; createCommentRequest: NewComment }
      >({
        queryFn: sendForm(({ commentId, createCommentRequest: form, attempt }) => ({
          url: `${commentAt(commentId)}/reply`,
          method: 'POST',
          headers: headersOf(attempt),
          form,
        })),
        invalidatesTags: (_reply, _error, { commentId: id }) => [{ type: comments, id }],
      }),
      editComment: build.mutation<CommunityPost, { commentId: string; editCommentRequest: PostChange }>({
        queryFn: sendForm(({ commentId, editCommentRequest: form }) => ({
          url: commentAt(commentId),
          method: 'PUT',
          form,
        })),
        invalidatesTags: (_comment, _error, { commentId: id }) => [{ type: comments, id }],
      }),
      deleteComment: build.mutation<unknown, { commentId: string }>({
        query: ({ commentId }) => ({ url: commentAt(commentId), method: 'DELETE' }),
        invalidatesTags: (_answer, _error, { commentId: id }) => [notifications, { type: comments, id }],
      }),
      upvoteComment: upvoting<{ commentId: string; createUpvoteRequest: { upvote_type: string } }>(
        ({ commentId }) => commentId,
        commentAt,
      ),
      removeUpvoteFromComment: upvoting<{ commentId: string; createUpvoteRequest?: undefined }>(
        ({ commentId }) => commentId,
        commentAt,
      ),
      flagComment: build.mutation<unknown, { commentId: string }>({
        query: ({ commentId }) => ({ url: `${commentAt(commentId)}/flag`, method: 'POST' }),
      }),
    };
  },
});

type State = Parameters<typeof socialGatewayServiceApi.util.selectCachedArgsForQuery>[0];

interface PostRequest {
  dispatch: ThunkDispatch<State, unknown, UnknownAction>;
  getState: () => State;
  queryFulfilled: Promise<{ data: CommunityPost }>;
}

/** Updates the post in all loaded lists. Only reloads the lists if the post no longer exists. */
async function renewInLists(_argument: unknown, { dispatch, getState, queryFulfilled }: PostRequest) {
  const post = await queryFulfilled
    .then(({ data }) => readPost(data))
    .catch(({ error }: { error?: unknown }) => {
      if (isNotFound(error)) dispatch(socialGatewayServiceApi.util.invalidateTags([allPosts, groupsJoined]));
    });
  if (!post) return;
  const { selectCachedArgsForQuery, updateQueryData } = socialGatewayEndpoints.util;
  for (const list of selectCachedArgsForQuery(getState(), 'getPosts'))
    dispatch(updateQueryData('getPosts', list, ({ pages }) => renewPostIn(pages, post, list.sort)));
}

export const {
  useGetGroupsQuery,
  useGetGroupsJoinedQuery,
  useFollowGroupMutation,
  useLeaveGroupMutation,
  useGetPostsInfiniteQuery,
  useGetPostQuery,
  useGetPostForCommentQuery,
  usePostPostMutation,
  useEditPostMutation,
  useDeletePostMutation,
  useMovePostMutation,
  useUpvotePostMutation,
  useRemoveUpvoteFromPostMutation,
  useFlagPostMutation,
  usePostCommentMutation,
  usePostCommentReplyMutation,
  useEditCommentMutation,
  useDeleteCommentMutation,
  useUpvoteCommentMutation,
  useRemoveUpvoteFromCommentMutation,
  useFlagCommentMutation,
} = socialGatewayEndpoints;
