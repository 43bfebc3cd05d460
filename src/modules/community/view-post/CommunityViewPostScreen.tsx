import {
  DSBorderRadius,
  DSColors,
  DSDivider,
  DSGrid,
  DSRow,
  DSScreen,
  DSScreenColumn,
  DSShadowStyleByElevation,
  DSText,
  DSTopNavigation,
  buildTopNavigationRoundButtonItems,
  Touchable,
} from 'design-system';
import { ScreenFoot } from 'design-system/blocks/screen/ScreenFoot';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useAppStateEffect } from '~/platform/app-state/use-app-state-effect';
import { useGetPostForCommentQuery, useGetPostQuery } from '~/services/social-gateway/endpoints';
import { useGetUserRolesQuery } from '~/services/social-gateway/participant-endpoints';
import type { PostSort } from '~/services/social-gateway/types';
import { LateNotice } from '~/shared/lists/LateNotice';
import { LoadedScreen } from '~/shared/lists/LoadedScreen';
import { treatNotFoundAsNull } from '~/shared/lists/treat-not-found-as-null';
import '~/translations/en/community';
import { t } from '~/translations/i18n';
import { useAppNavigation, useAppRoute } from '~/utils/navigation';

import { NotFound } from '../NotFound';
import { CommunityListPosts } from '../posts/CommunityListPosts';
import { CommunityPost } from '../posts/CommunityPost';
import { CommunityPostContentLoader } from '../posts/PostLoader';
import { CommunitySortActivities } from '../posts/CommunitySortActivities';
import { PostMenuButton } from '../posts/PostHeader';
import { TimeAgo } from '../posts/TimeAgo';
import { backButton } from '../top-bar';

const noRoles: string[] = [];

/**
 * Loads the post of this route, by its own id or by the id of a comment on it. Reloads it each time the
 * screen opens.
 */
function useRoutePost(sort: PostSort, isDeleted: boolean) {
  const { params } = useAppRoute<'Community.ViewPost'>();
  const { commentId = '', post: givenPost } = params ?? {};
  const ofComment = useGetPostForCommentQuery(
    { commentId },
    { skip: Boolean(params?.postId) || !commentId, refetchOnMountOrArgChange: true },
  );
  const postId = params?.postId ?? ofComment.data?.id ?? '';
  const isAsked = postId !== '' && !isDeleted;
  const query = useGetPostQuery({ postId, sort }, { skip: !isAsked, refetchOnMountOrArgChange: true });
  useAppStateEffect({ onForeground: () => void (isAsked && query.refetch()) });
  const asked = postId ? query : ofComment;
  // `shownSort` changes only once the answers in the new order have loaded.
  const [shownSort, setShownSort] = useState(sort);
  if (query.currentData && shownSort !== sort) setShownSort(sort);
  return {
    shownSort,
    query: { ...asked, currentData: query.data ?? ofComment.data ?? givenPost },
    refresh: async () => void (isAsked && (await query.refetch())),
  };
}

/** Shows a post with its comments and their replies. */
export function CommunityViewPostScreen() {
  const navigation = useAppNavigation();
  const insets = useSafeAreaInsets();
  const [sort, setSort] = useState<PostSort>('EARLIEST_PUBLISHED_FIRST');
  // True once the member has deleted the post here. It stays visible while the screen closes, but isn't
  // loaded again.
  const [isDeleted, setIsDeleted] = useState(false);
  const { query, shownSort, refresh } = useRoutePost(sort, isDeleted);
  const post = treatNotFoundAsNull(query).currentData;
  const { data: roles } = useGetUserRolesQuery();
  const userRoles = roles?.roles ?? noRoles;

  if (!post) {
    const notFound = (
      <NotFound
        text={t('community.post.not-found.error')}
        accessibilityLabel={t('community.post.not-found.accessibility-label')}
      />
    );
    if (query.isUninitialized) return <DSScreen scrollDisabled>{notFound}</DSScreen>;
    return (
      <LoadedScreen query={query} notFound={notFound}>
        {() => null}
      </LoadedScreen>
    );
  }

  const { display_name: author } = post.author;
  const end = (
    <DSRow style={styles.end}>
      <DSText typography="p3Light" color="textTertiary">
        <TimeAgo date={post.published_at} />
      </DSText>
      {post.status === 'ACTIVE' ? (
        <PostMenuButton
          post={post}
          replyType="comment"
          userRoles={userRoles}
          variant="quinary"
          onDeleted={() => {
            setIsDeleted(true);
            navigation.goBack();
          }}
        />
      ) : null}
    </DSRow>
  );

  return (
    <DSScreen
      backgroundColor="surfacePrimary"
      horizontalPadding={false}
      scrollDisabled
      keyboardAvoiding={false}
      stickyHeader={
        <DSTopNavigation
          colorVariant="white"
          title={t('community.post.post-by', { authorDisplayName: author })}
          leftItems={buildTopNavigationRoundButtonItems([backButton(navigation.goBack)])}
          rightItems={{ defaultState: { items: [{ item: end }] } }}
        />
      }
    >
      <CommunityListPosts
        posts={post.replies}
        sort={shownSort}
        userRoles={userRoles}
        postVariant="commentForViewPost"
        onTryAgain={query.error && !query.isFetching ? refresh : undefined}
        ListEmptyComponent={
          query.isFetching ? (
            <>
              <CommunityPostContentLoader />
              <LateNotice />
            </>
          ) : null
        }
        onRefresh={refresh}
        ListHeaderComponent={
          <View style={DSScreenColumn}>
            <CommunityPost post={post} userRoles={userRoles} variant="postForViewPost" />
            <DSDivider />
            <CommunitySortActivities activityType="comment" selectedOption={sort} onOptionPress={setSort} />
            <DSDivider />
          </View>
        }
      />
      {/* Leaves room for the footer. The list already leaves room for the inset at the bottom. */}
      <View style={{ height: DSGrid[72] + (insets.bottom === 0 ? DSGrid[24] : 0) }} />
      <CommunityAddReplyStickyFooter groupId={post.group_id} replyTo={author} parentId={post.id} />
    </DSScreen>
  );
}

interface FooterProps {
  groupId: string;
  replyTo: string;
  parentId: string;
}

/** A button that looks like a text field and opens the editor. */
function CommunityAddReplyStickyFooter({ groupId, replyTo, parentId }: FooterProps) {
  const navigation = useAppNavigation();
  const insets = useSafeAreaInsets();
  const replyType = 'comment';
  return (
    <ScreenFoot style={styles.foot}>
      <Touchable
        accessibilityRole="button"
        accessibilityLabel={t('community.post.add-reply-button.accessibility-label', { replyType })}
        accessibilityHint={t('community.post.add-reply-button.accessibility-hint', { replyType })}
        onPress={() =>
          navigation.navigate('Community.PostEditor', {
            groupId,
            postReply: { replyType, replyTo, parentId },
          })
        }
        style={[styles.footer, { paddingBottom: insets.bottom || DSGrid[24] }]}
      >
        <View style={[DSScreenColumn, styles.field]}>
          <DSText typography="p2Light" color="textTertiary">
            {t('community.post.add-reply-button.label', { replyType })}
          </DSText>
        </View>
      </Touchable>
    </ScreenFoot>
  );
}

const styles = StyleSheet.create({
  end: { alignItems: 'center', gap: DSGrid[8] },
  field: {
    borderColor: DSColors.borderPrimary,
    borderRadius: DSBorderRadius[8],
    borderWidth: 1,
    height: DSGrid[48],
    justifyContent: 'center',
    paddingHorizontal: DSGrid[16],
  },
  foot: { bottom: 0, left: 0, position: 'absolute', right: 0 },
  footer: {
    ...DSShadowStyleByElevation[5],
    backgroundColor: DSColors.surfacePrimary,
    borderTopLeftRadius: DSBorderRadius[16],
    borderTopRightRadius: DSBorderRadius[16],
    paddingHorizontal: DSGrid[16],
    paddingTop: DSGrid[24],
  },
});
