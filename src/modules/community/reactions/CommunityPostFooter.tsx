import { DSButton, DSGrid, DSIcon, DSRow } from 'design-system';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import type { CommunityPost, Upvotes } from '~/services/social-gateway/types';
import { BottomModal } from '~/shared/bottom-modal/BottomModal';
import '~/translations/en/community';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

import type { ReplyType } from '../posts/reply-type';
import { ReactionChoice } from './ReactionChoice';
import { communityReactions, isReactionKey, type ReactionKey } from './reactions';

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

/** Shows the number of answers and the reactions, and lets the member react. */
export function CommunityPostFooter({ post, replyType, shouldShowReplyCount = false }: Props) {
  const navigation = useAppNavigation();
  const [isOpen, setIsOpen] = useState(false);
  const { total, hasUpvoted, applied, selected } = summarise(post.upvotes);
  const label = t('community.post.reaction-count-label', { count: total });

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
              accessibilityLabel={t('community.post.reply-count-label', { count: post.total_replies_count })}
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
            accessibilityLabel={label}
            testID="community-reactions"
            onPress={() => setIsOpen(true)}
          />
        </DSRow>
        {applied.length > 0 ? (
          <DSRow style={styles.icons}>
            {applied.map((reaction) => (
              <DSIcon key={reaction} name={communityReactions[reaction].icon} size="l" strokeWidth={1.5} />
            ))}
          </DSRow>
        ) : null}
      </DSRow>
      <BottomModal isOpen={isOpen} setIsOpen={setIsOpen} name={label} shouldShowCloseButton={false}>
        <ReactionChoice
          post={post}
          replyType={replyType}
          selected={selected}
          close={() => setIsOpen(false)}
        />
      </BottomModal>
    </>
  );
}

const styles = StyleSheet.create({
  buttons: { gap: DSGrid[4] },
  icons: { gap: DSGrid[4] },
  row: { alignItems: 'center', justifyContent: 'space-between' },
});
