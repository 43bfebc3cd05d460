import {
  DSBorderRadius,
  DSButton,
  DSColors,
  DSColumn,
  DSExpandableImage,
  DSGrid,
  DSText,
  Touchable,
} from 'design-system';
import { memo, useState } from 'react';
import { StyleSheet } from 'react-native';

import { analyticsService } from '~/analytics/classic/analytics-service';
import type { CommunityPost as Post } from '~/services/social-gateway/types';
import '~/translations/en/community';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

import { CommunityPostFooter } from '../reactions/CommunityPostFooter';
import { CommunityPostHeader } from './PostHeader';
import { CommunityPostRecipeContent } from './PostRecipe';
import { CommunityPostTextContent } from './PostText';
import type { ReplyType } from './reply-type';

const REPLIES_AT_FIRST = 2;
const REPLIES_MORE = 5;

interface Props {
  post: Post;
  userRoles: readonly string[];
}

const Body = ({ post, isExcerpt }: { post: Post; isExcerpt?: boolean }) => (
  <>
    <CommunityPostTextContent post={post} isExcerpt={isExcerpt} />
    {post.image_url ? (
      <DSExpandableImage key={post.id} source={{ uri: post.image_url }} style={styles.picture} />
    ) : null}
    {post.recipe ? <CommunityPostRecipeContent key={post.id} recipeId={post.recipe.id} /> : null}
  </>
);

interface WholeProps extends Props {
  replyType: ReplyType;
  isExcerpt?: boolean;
}

const Whole = ({ post, userRoles, replyType, isExcerpt }: WholeProps) => (
  <>
    <CommunityPostHeader post={post} userRoles={userRoles} replyType={replyType} />
    <Body post={post} isExcerpt={isExcerpt} />
    <CommunityPostFooter post={post} replyType={replyType} shouldShowReplyCount={replyType !== 'none'} />
  </>
);

/** A post in the list of its club. */
function PostForGroup({ post, userRoles }: Props) {
  const navigation = useAppNavigation();
  const open = () => {
    analyticsService.track({
      type: 'community_group_post_tapped',
      group_id: post.group_id,
      post_id: post.id,
      post_type: 'post',
    });
    navigation.navigate('Community.ViewPost', { postId: post.id, post });
  };
  return (
    <Touchable accessible={false} onPress={open} style={styles.card}>
      <Whole post={post} userRoles={userRoles} replyType="comment" isExcerpt />
    </Touchable>
  );
}

/** A post on its own screen. It has no header, because the top bar names the author. */
const PostForViewPost = ({ post }: Props) => (
  <DSColumn style={styles.card}>
    <Body post={post} />
    <CommunityPostFooter post={post} replyType="comment" shouldShowReplyCount />
  </DSColumn>
);

/** A comment with the replies to it. */
function CommentForViewPost({ post, userRoles }: Props) {
  const [numberShown, setNumberShown] = useState(REPLIES_AT_FIRST);
  const { replies } = post;
  return (
    <DSColumn style={[styles.card, styles.comment]}>
      <Whole post={post} userRoles={userRoles} replyType="reply" />
      {replies.slice(0, numberShown).map((reply) => (
        <DSColumn key={reply.id} style={[styles.card, styles.reply]}>
          <Whole post={reply} userRoles={userRoles} replyType="none" />
        </DSColumn>
      ))}
      {replies.length > numberShown ? (
        <DSButton
          variant="tertiary"
          size="xl"
          text={t('community.post.show-more-replies')}
          onPress={() => setNumberShown(numberShown + REPLIES_MORE)}
        />
      ) : null}
      <AddReplyFooter groupId={post.group_id} replyTo={post.author.display_name} parentId={post.id} />
    </DSColumn>
  );
}

interface AddReplyProps {
  groupId: string;
  replyTo: string;
  parentId: string;
}

function AddReplyFooter({ groupId, ...comment }: AddReplyProps) {
  const navigation = useAppNavigation();
  const postReply = { replyType: 'reply', ...comment } as const;
  return (
    <Touchable
      accessibilityRole="button"
      onPress={() => navigation.navigate('Community.PostEditor', { groupId, postReply })}
      style={styles.addReply}
    >
      <DSText typography="p2Light" color="textTertiary">
        {t('community.post.add-a-reply')}
      </DSText>
    </Touchable>
  );
}

const variants = {
  postForGroup: PostForGroup,
  postForViewPost: PostForViewPost,
  commentForViewPost: CommentForViewPost,
};
export type PostVariant = keyof typeof variants;

/** Shows a post or a comment. `variant` says where it is shown. */
export const CommunityPost = memo(function CommunityPost({
  variant,
  ...props
}: Props & { variant: PostVariant }) {
  const Variant = variants[variant];
  return <Variant {...props} />;
});

const styles = StyleSheet.create({
  addReply: {
    backgroundColor: DSColors.surfaceQuinary,
    borderRadius: DSBorderRadius[8],
    justifyContent: 'center',
    minHeight: 48,
    paddingHorizontal: DSGrid[20],
    paddingVertical: DSGrid[8],
  },
  card: { backgroundColor: DSColors.surfacePrimary, gap: DSGrid[12], padding: DSGrid[16] },
  comment: { paddingBottom: DSGrid[32] },
  picture: { borderRadius: DSBorderRadius[8], height: 220, width: '100%' },
  reply: { backgroundColor: DSColors.surfaceQuinary, borderRadius: DSBorderRadius[16] },
});
