import { DSButton, DSColumn, DSGrid } from 'design-system';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { sentryService } from '~/platform/crash-reports/sentry-service';
import { afterInteractions } from '~/platform/deferred-work';
import type { CommunityPost } from '~/services/social-gateway/types';
import { useMessage } from '~/shared/messages/use-message';
import '~/translations/en/community';
import { t } from '~/translations/i18n';

import { communityReport } from '../community-report';
import { postTypeOf, type ReplyType } from '../posts/reply-type';
import { CommunityReactionTiles } from './CommunityReactionTiles';
import type { ReactionKey } from './reactions';
import { useCommunityToggleUpvote } from './use-toggle-upvote';

interface Props {
  post: CommunityPost;
  replyType: ReplyType;
  selected?: ReactionKey;
  close: () => void;
}

/** The content of the sheet in which the member chooses a reaction. */
export function ReactionChoice({ close, ...item }: Props) {
  const { react, marked } = useReaction(item);
  return (
    <DSColumn style={styles.sheet}>
      <CommunityReactionTiles
        userReactionSelected={marked}
        onSelectReaction={async (reaction) => {
          if (await react(reaction)) close();
        }}
      />
      <DSButton variant="tertiary" size="xl" text={t('community.reaction.close')} onPress={close} />
    </DSColumn>
  );
}

/**
 * Adds or removes the member's reaction. `marked` changes at once, before the lists behind the sheet are
 * updated.
 */
function useReaction({ post, replyType, selected }: Omit<Props, 'close'>) {
  const toggleUpvote = useCommunityToggleUpvote();
  const { showToast } = useMessage();
  const [underway, setUnderway] = useState<{ reaction: ReactionKey; isSet: boolean }>();

  const marked = underway ? (underway.isSet ? underway.reaction : undefined) : selected;

  /**
   * Returns whether to close the sheet. It stays open after a reaction was removed, but closes after an
   * error, because it would cover the message.
   */
  const react = async (reaction: ReactionKey) => {
    // Ignores a second press on the same tile, which would remove the reaction again.
    if (underway?.reaction === reaction) return false;
    const choice = { reaction, isSet: reaction !== marked };
    setUnderway(choice);
    analyticsService.track({
      type: 'community_group_post_reaction_tapped',
      group_id: post.group_id,
      post_id: post.id,
      post_type: postTypeOf[replyType],
      reaction,
      value: choice.isSet,
    });
    await new Promise<void>((resolve) => afterInteractions(resolve));
    const { error } = await toggleUpvote(post.id, !choice.isSet, reaction, replyType);
    setUnderway((current) => (current === choice ? undefined : current));
    if (error) {
      showToast(t('community.group.generic-error-message'));
      sentryService.captureException({
        ...communityReport,
        message: 'Failed to toggle upvote',
        cause: error,
        extra: { post: post.id },
      });
    }
    return choice.isSet || error !== undefined;
  };
  return { react, marked };
}

const styles = StyleSheet.create({ sheet: { gap: DSGrid[16] } });
