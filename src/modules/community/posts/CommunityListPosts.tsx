import { DSColors, DSGrid, DSScreenColumn } from 'design-system';
import { memo, useCallback, useState, type ComponentProps } from 'react';
import { RefreshControl, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { CommunityPost as Post, PostSort } from '~/services/social-gateway/types';
import { LateNotice } from '~/shared/lists/LateNotice';
import { LoadFailureLine } from '~/shared/lists/LoadFailureLine';
import { VerticalFlashList } from '~/shared/lists/VerticalFlashList';

import { CommunityPost, type PostVariant } from './CommunityPost';
import { CommunityPostContentLoader } from './PostLoader';

type ListProps = ComponentProps<typeof VerticalFlashList<Post>>;

interface Props extends Pick<ListProps, 'ListHeaderComponent' | 'ListEmptyComponent' | 'onScroll'> {
  posts: Post[];
  /** The order of `posts`. */
  sort: PostSort;
  userRoles: readonly string[];
  postVariant: PostVariant;
  /** Set after a failed request. Shows an error with a retry button at the end of the list. */
  onTryAgain?: () => unknown;
  onRefresh?: () => Promise<unknown>;
  onEndReached?: () => Promise<unknown>;
  /** Moves the refresh indicator below anything that covers the top of the list. */
  progressViewOffset?: number;
}

const Separator = () => <View style={styles.separator} />;

/** Returns whether `work` is running, and a function that starts it. */
function useRunningState(work: (() => Promise<unknown>) | undefined) {
  const [isGoingOn, setIsGoingOn] = useState(false);
  const start = () => {
    setIsGoingOn(true);
    const end = () => setIsGoingOn(false);
    work?.().then(end, end);
  };
  return [isGoingOn, work && start] as const;
}

/** A list of the posts in a club, or of the comments on a post. */
export const CommunityListPosts = memo(function CommunityListPosts({
  posts,
  sort,
  userRoles,
  postVariant,
  onTryAgain,
  onRefresh,
  onEndReached,
  progressViewOffset,
  ...listProps
}: Props) {
  const insets = useSafeAreaInsets();
  const [isRefreshing, refresh] = useRunningState(onRefresh);
  const [isLoadingMore, loadMore] = useRunningState(onEndReached);
  // The list follows a visible post that moves to another place. A key with `sort` prevents this when the
  // member changes the order.
  const keyOf = useCallback(({ id }: Post) => `${sort} ${id}`, [sort]);
  const renderItem = useCallback(
    ({ item }: { item: Post }) => (
      <View style={DSScreenColumn}>
        <CommunityPost post={item} userRoles={userRoles} variant={postVariant} />
      </View>
    ),
    [userRoles, postVariant],
  );

  return (
    <VerticalFlashList
      {...listProps}
      testID="community-list-posts"
      data={posts}
      gap={0}
      keyExtractor={keyOf}
      renderItem={renderItem}
      areRowsReused={postVariant === 'postForGroup'}
      ItemSeparatorComponent={Separator}
      ListFooterComponent={
        isLoadingMore ? (
          <View style={styles.loader}>
            <Separator />
            <CommunityPostContentLoader />
            <LateNotice />
          </View>
        ) : onTryAgain ? (
          <View style={styles.failure}>
            <LoadFailureLine onTryAgain={onTryAgain} />
          </View>
        ) : null
      }
      onEndReached={loadMore}
      onEndReachedThreshold={0.7}
      refreshControl={
        refresh && (
          <RefreshControl
            refreshing={isRefreshing}
            onRefresh={refresh}
            progressViewOffset={progressViewOffset}
          />
        )
      }
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ flexGrow: 1, paddingBottom: insets.bottom }}
    />
  );
});

const styles = StyleSheet.create({
  failure: { padding: DSGrid[16] },
  loader: { ...DSScreenColumn, backgroundColor: DSColors.surfacePrimary },
  separator: { ...DSScreenColumn, backgroundColor: DSColors.surfaceTertiary, height: 4 },
});
