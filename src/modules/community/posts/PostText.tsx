import { DSText } from 'design-system';

import { analyticsService } from '~/analytics/classic/analytics-service';
import type { CommunityPost } from '~/services/social-gateway/types';
import '~/translations/en/community';
import { t } from '~/translations/i18n';
import { TaggedText } from '~/translations/TaggedText';
import { useAppNavigation } from '~/utils/navigation';

import { WrittenLink } from '../WrittenLink';
import { splitByLinks, splitTextByHighlightAndRegular, toAddress } from './split-text';
import { TimeAgo } from './TimeAgo';

const MOST_LINES = 3;

interface Props {
  post: CommunityPost;
  /** If true, shows a few lines without links, with a short first sentence in bold. For lists. */
  isExcerpt?: boolean;
}

export function CommunityPostTextContent({ post, isExcerpt = false }: Props) {
  const isActive = post.status === 'ACTIVE';
  return (
    <>
      <DSText
        typography="p1Light"
        color="textSecondary"
        isItalic={!isActive}
        numberOfLines={isExcerpt ? MOST_LINES : undefined}
      >
        {post.status === 'FLAGGED_BY_COACH' ? (
          <RemovedNotice groupId={post.group_id} />
        ) : isExcerpt && isActive ? (
          <Excerpt text={post.text_content} />
        ) : (
          <TextWithLinks text={post.text_content} />
        )}
      </DSText>
      {!isExcerpt && isActive && post.edited && post.modified_at ? (
        <DSText typography="p3Light" color="textSecondary">
          {t('community.post.edited')} <TimeAgo date={post.modified_at} />
        </DSText>
      ) : null}
    </>
  );
}

function RemovedNotice({ groupId }: { groupId: string }) {
  const navigation = useAppNavigation();
  const openGuidelines = () => {
    analyticsService.track({ type: 'community_view_guidelines_tapped', group_id: groupId });
    navigation.navigate('Community.Guidelines');
  };
  return (
    <TaggedText
      text="community.post.removed"
      elements={{
        highlight: (
          <DSText
            typography="p1Light"
            color="textLinkActive"
            isItalic
            textDecorationLine="underline"
            accessibilityRole="button"
            onPress={openGuidelines}
          />
        ),
      }}
    />
  );
}

function Excerpt({ text }: { text: string }) {
  const { boldText, regularText } = splitTextByHighlightAndRegular(text);
  return (
    <>
      {boldText ? (
        <DSText typography="p1Regular" color="textSecondary">
          {boldText}
        </DSText>
      ) : null}
      {regularText}
    </>
  );
}

const TextWithLinks = ({ text }: { text: string }) =>
  splitByLinks(text).map((piece, place) =>
    place % 2 === 0 ? (
      piece
    ) : (
      <WrittenLink
        key={place}
        typography="p1Light"
        address={toAddress(piece)}
        onOpen={() => analyticsService.track({ type: 'community_user_generated_link_tapped', value: piece })}
      >
        {piece}
      </WrittenLink>
    ),
  );
