import { DSButton, DSColumn, DSGrid, DSIcon, DSRow } from 'design-system';
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { sentryService } from '~/platform/crash-reports/sentry-service';
import type { CommunityPost, Upvotes } from '~/services/social-gateway/types';
import { BottomModal } from '~/shared/bottom-modal/BottomModal';
import { useMessage } from '~/shared/messages/use-message';
import '~/translations/en/community';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

import { postTypeOf, type ReplyType } from '../posts/reply-type';
import { CommunityReactionTiles } from './CommunityReactionTiles';
import { communityReactions, isReactionKey, type ReactionKey } from './reactions';
import { useCommunityToggleUpvote } from './use-toggle-upvote';

function summarise(upvotes: Upvotes) {
  const entries = Object.entries(upvotes);
  const applied = entries.filter(([, { count }]) => count > 0);
  return {
    total: entries.reduce((sum, [, { count }]) => sum + count, 0),
    hasUpvoted: entries.some(([, { user_upvoted }]) => user_upvoted),
    applied: applied.map(([key]) => key).filter(isReactionKey),
    selected: applied.find(([, { user_upvoted }]) => user_upvoted)?.[0] as ReactionKey | undefined,
  };
}

interface Props {
  post: CommunityPost;
  replyType: ReplyType;
  shouldShowReplyCount?: boolean;
}

/** How many answered and who reacted, with the way to do so. */
export function CommunityPostFooter({ post, replyType, shouldShowReplyCount = false }: Props) {
  const navigation = useAppNavigation();
  const [isOpen, setIsOpen] = useState(false);
  const { total, hasUpvoted, applied, selected } = summarise(post.upvotes);
  const react = useReaction(post, replyType);

  return (
    <>
      <DSRow style={styles.row}>
        <DSRow style={styles.buttons}>
          {shouldShowReplyCount ? (
            <DSButton
              variant="quaternary"
              size="s"
              shouldFitContainer={false}
              iconName={replyType === 'comment' ? 'FeedbackRight' : 'Reply'}
              iconPosition="left"
              text={t('community.post.reply-count', { repliesCount: post.total_replies_count })}
              onPress={() => {
                if (replyType === 'comment')
                  navigation.navigate('Community.ViewPost', { postId: post.id, post });
              }}
            />
          ) : null}
          <DSButton
            variant="tertiary"
            size="s"
            shouldFitContainer={false}
            iconName={hasUpvoted ? 'HeartFilled' : 'Heart'}
            iconPosition="left"
            text={String(total)}
            testID="community-reactions"
            onPress={() => setIsOpen(true)}
          />
        </DSRow>
        <DSRow style={styles.icons}>
          {applied.map((reaction) => (
            <DSIcon key={reaction} name={communityReactions[reaction].icon} size="l" strokeWidth={1.5} />
          ))}
        </DSRow>
      </DSRow>
      <BottomModal isOpen={isOpen} setIsOpen={setIsOpen} shouldShowCloseButton={false}>
        <DSColumn style={styles.sheet}>
          <CommunityReactionTiles
            userReactionSelected={selected}
            onSelectReaction={async (reaction) => {
              if (await react(reaction, reaction !== selected)) setIsOpen(false);
            }}
          />
          <DSButton
            variant="tertiary"
            size="xl"
            text={t('community.reaction.close')}
            onPress={() => setIsOpen(false)}
          />
        </DSColumn>
      </BottomModal>
    </>
  );
}

/** Tells whether the sheet has done its work: it stays open after a reaction was taken back. */
function useReaction(post: CommunityPost, replyType: ReplyType) {
  const toggleUpvote = useCommunityToggleUpvote();
  const { showToast } = useMessage();
  const underway = useRef<ReactionKey>(undefined);

  return async (reaction: ReactionKey, isSet: boolean) => {
    // A second press on the same tile would take back what the first one has just given.
    if (underway.current === reaction) return false;
    underway.current = reaction;
    analyticsService.track({
      type: 'community_group_post_reaction_tapped',
      group_id: post.group_id,
      post_id: post.id,
      post_type: postTypeOf[replyType],
      reaction,
      value: isSet,
    });
    const { error } = await toggleUpvote(post.id, !isSet, reaction, replyType);
    if (underway.current === reaction) underway.current = undefined;
    if (error) {
      showToast(t('community.group.generic-error-message'));
      sentryService.captureException(
        { title: 'Community Error', message: 'Failed to toggle upvote', cause: error },
        { tags: { module: 'community' }, extra: { post: post.id } },
      );
    }
    return isSet;
  };
}

const styles = StyleSheet.create({
  buttons: { gap: DSGrid[4] },
  icons: { gap: DSGrid[4] },
  row: { alignItems: 'center', justifyContent: 'space-between' },
  sheet: { gap: DSGrid[16] },
});
