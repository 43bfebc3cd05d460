import { DSGrid, DSIcon, DSLabel, DSRoundButton, DSRow, DSText } from 'design-system';
import { useEffect, useEffectEvent, useState, type ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { copyText } from '~/platform/clipboard';
import type { CommunityPost } from '~/services/social-gateway/types';
import { useMessage } from '~/shared/messages/use-message';
import '~/translations/en/community';
import { t } from '~/translations/i18n';

import { CommunityActionSheet } from '../menu/CommunityActionSheet';
import { useCommunityPostActionSheet } from '../menu/use-post-menu';
import { isCoach } from './coach';
import { CommunityAvatar } from './CommunityAvatar';
import type { ReplyType } from './reply-type';
import { TimeAgo } from './TimeAgo';

interface Props {
  post: CommunityPost;
  userRoles: readonly string[];
  replyType: ReplyType;
}

/** Shows the author, the time and the menu of a post, a comment or a reply. */
export function CommunityPostHeader({ post, userRoles, replyType }: Props) {
  const isActive = post.status === 'ACTIVE';
  const { display_name: name } = post.author;
  return (
    <DSRow style={styles.row}>
      <DSRow style={styles.author}>
        <CommunityAvatar name={name} />
        {post.user_is_author ? (
          <Label variant="quaternary" text={name} />
        ) : (
          <DSText typography="p3Regular" color="textSecondary" numberOfLines={1} style={styles.name}>
            {name}
          </DSText>
        )}
        {isActive ? <CoachMarks post={post} userRoles={userRoles} /> : null}
      </DSRow>
      <DSRow style={styles.end}>
        {post.latest_activity_at && post.total_replies_count > 0 ? (
          <DSIcon name="FeedbackRight" size="s" color="textTertiary" />
        ) : null}
        <DSText typography="p3Light" color="textTertiary">
          <TimeAgo date={post.latest_activity_at ?? post.published_at} />
        </DSText>
        {isActive ? <PostMenuButton post={post} replyType={replyType} userRoles={userRoles} /> : null}
      </DSRow>
    </DSRow>
  );
}

/** Aligns a label with the name beside it. Without the wrapper, the label would be at the top of its row. */
const Label = (props: Pick<ComponentProps<typeof DSLabel>, 'variant' | 'text'>) => (
  <View style={styles.name}>
    <DSLabel size="s" {...props} />
  </View>
);

/**
 * Marks coaches with a label. Viewers who are coaches see the usernames of other members, to tell those with
 * the same name apart.
 */
function CoachMarks({ post: { author }, userRoles }: Pick<Props, 'post' | 'userRoles'>) {
  const { showToast } = useMessage();
  if (isCoach(author.roles)) return <Label variant="brand" text={t('community.group.kiv')} />;
  const { username } = author;
  if (!isCoach(userRoles) || !username) return null;
  const copy = async () => {
    await copyText(username);
    const body = t('community.post.header.username-copy-success');
    showToast(body);
  };
  return (
    <DSText
      typography="p3Light"
      color="textSecondary"
      accessibilityRole="button"
      onPress={() => void copy()}
      numberOfLines={1}
      style={styles.name}
    >
      {`(${username})`}
    </DSText>
  );
}

interface MenuProps extends Props {
  variant?: 'quaternary' | 'quinary';
  /** Called after the member has deleted the post here. */
  onDeleted?: () => void;
}

export function PostMenuButton({ variant = 'quaternary', ...props }: MenuProps) {
  const { id } = props.post;
  const [menu, setMenu] = useState({ id, numberOfPresses: 0 });
  // Lists reuse this component for other posts. Resets the menu when that happens.
  if (menu.id !== id) setMenu({ id, numberOfPresses: 0 });
  const { numberOfPresses } = menu;
  return (
    <>
      <DSRoundButton
        variant={variant}
        size="m"
        iconName={props.post.user_is_author ? 'EditLeft' : 'MenuVDotsCentre'}
        accessibilityLabel={t('community.top-navigation.more-options-button.accessibility-label')}
        accessibilityHint={t('community.top-navigation.more-options-button.accessibility-hint')}
        onPress={() => setMenu({ id, numberOfPresses: numberOfPresses + 1 })}
      />
      {numberOfPresses > 0 ? <PostMenu key={numberOfPresses} {...props} /> : null}
    </>
  );
}

/**
 * Opens the menu as soon as it is rendered. It is rendered only after a press, because the menus of most
 * posts in a long list are never opened.
 */
function PostMenu({ post, replyType, userRoles, onDeleted }: MenuProps) {
  const { show, ...menu } = useCommunityPostActionSheet(post, replyType, userRoles, onDeleted);
  const showMenu = useEffectEvent(show);
  useEffect(() => showMenu(), []);
  return <CommunityActionSheet {...menu} />;
}

const styles = StyleSheet.create({
  author: { alignItems: 'center', flexShrink: 1, gap: DSGrid[8] },
  end: { alignItems: 'center', gap: DSGrid[4] },
  name: { flexShrink: 1 },
  row: { alignItems: 'center', gap: DSGrid[8], justifyContent: 'space-between' },
});
