import { useState } from 'react';

import { socialGatewayEndpoints } from '~/services/social-gateway/endpoints';
import type { CommunityPost } from '~/services/social-gateway/types';
import { useAppDispatch } from '~/store/store';
import { uuid } from '~/utils/uuid';

import { hasAssetChanged, type PostAsset } from './post-asset';

const { editComment, editPost, postComment, postCommentReply, postPost } = socialGatewayEndpoints.endpoints;

/** The post or comment that the text answers. Empty for a new post. */
export interface PostReply {
  parentId?: string;
  replyType?: 'comment' | 'reply' | 'tag' | 'none';
  replyTo?: string;
}

interface Content {
  text: string;
  asset?: PostAsset;
}

const contentOf = ({ text, asset }: Content) => ({
  text_content: text,
  file: asset?.type === 'image' ? asset.file : undefined,
  recipe: asset?.type === 'recipe' ? { id: asset.recipeId, country: asset.recipeCountry } : undefined,
});

/**
 * Returns functions that create and edit posts, comments and replies. If the request fails, the result
 * contains `error`.
 */
export function useSendPost() {
  const dispatch = useAppDispatch();
  // Sent with every try to create the post. If a response was lost, the service recognises the post and saves
  // it only once.
  const [attempt] = useState(uuid);

  return {
    create(groupId: string, content: Content, { parentId, replyType }: PostReply = {}) {
      if (!parentId) {
        const createPostRequest = { group_id: groupId, ...contentOf(content) };
        return dispatch(postPost.initiate({ createPostRequest, attempt }));
      }
      const createCommentRequest = { post_id: parentId, ...contentOf(content) };
      return replyType === 'comment'
        ? dispatch(postComment.initiate({ createCommentRequest, attempt }))
        : dispatch(postCommentReply.initiate({ commentId: parentId, createCommentRequest, attempt }));
    },
    edit(post: CommunityPost, { text, asset }: Content, parentId?: string) {
      const delete_existing_image = hasAssetChanged(post, asset);
      const { text_content, ...attached } = contentOf({
        text,
        asset: delete_existing_image ? asset : undefined,
      });
      const change = { text_content, delete_existing_image, ...attached };
      return parentId
        ? dispatch(editComment.initiate({ commentId: post.id, editCommentRequest: change }))
        : dispatch(editPost.initiate({ postId: post.id, editPostRequest: change }));
    },
  };
}
