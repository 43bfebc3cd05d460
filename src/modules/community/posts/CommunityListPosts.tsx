import { DSColors, DSColumn, DSGrid, DSIcon, DSScreenColumn, DSTextBlock } from 'design-system';
import { memo, useCallback, useState, type ComponentProps } from 'react';
import { RefreshControl, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { CommunityPost as Post } from '~/services/social-gateway/types';
import { VerticalFlashList } from '~/shared/lists/VerticalFlashList';
import '~/translations/en/community';
import { t } from '~/translations/i18n';

import { CommunityPost, type PostVariant } from './CommunityPost';
import { CommunityPostContentLoader } from './PostLoader';

type ListProps = ComponentProps<typeof VerticalFlashList<Post>>;

interface Props extends Pick<ListProps, 'ListHeaderComponent' | 'onScroll'> {
  posts: Post[];
  userRoles: readonly string[];
  postVariant: PostVariant;
  isLoading: boolean;
  onRefresh?: () => Promise<unknown>;
  onEndReached?: () => Promise<unknown>;
  /** Keeps the sign of a refresh clear of what lies over the top of the list. */
  progressViewOffset?: number;
}

// One for all times: a new one would draw every row anew.
const idOf = ({ id }: Post) => id;

const Separator = () => <View style={styles.separator} />;

/** True while the work that it was given last is going on. */
function useWhile(work: (() => Promise<unknown>) | undefined) {
  const [isGoingOn, setIsGoingOn] = useState(false);
  const start = () => {
    setIsGoingOn(true);
    const end = () => setIsGoingOn(false);
    work?.().then(end, end);
  };
  return [isGoingOn, work && start] as const;
}

/** Posts of a club, or comments on a post. */
export const CommunityListPosts = memo(function CommunityListPosts({
  posts,
  userRoles,
  postVariant,
  isLoading,
  onRefresh,
  onEndReached,
  progressViewOffset,
  ...listProps
}: Props) {
  const insets = useSafeAreaInsets();
  const [isRefreshing, refresh] = useWhile(onRefresh);
  const [isLoadingMore, loadMore] = useWhile(onEndReached);
  const renderItem = useCallback(
    ({ item }: { item: Post }) => (
      <View style={DSScreenColumn}>
        <CommunityPost post={item} userRoles={userRoles} variant={postVariant} />
      </View>
    ),
    [userRoles, postVariant],
  );
  const isEmptyGroup = posts.length === 0 && postVariant === 'postForGroup' && !isLoading;

  return (
    <VerticalFlashList
      {...listProps}
      testID="community-list-posts"
      data={posts}
      gap={0}
      keyExtractor={idOf}
      renderItem={renderItem}
      areRowsReused={postVariant === 'postForGroup'}
      ItemSeparatorComponent={Separator}
      ListEmptyComponent={isEmptyGroup ? <CommunityEmptyGroupContent /> : null}
      ListFooterComponent={
        isLoading || isLoadingMore ? (
          <View style={styles.loader}>
            <Separator />
            <CommunityPostContentLoader />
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
      contentContainerStyle={{ paddingBottom: insets.bottom }}
    />
  );
});

const CommunityEmptyGroupContent = () => (
  <DSColumn style={styles.empty}>
    <DSIcon name="EditNote" size="xl" />
    <DSTextBlock size="L" isCentered title={t('community.empty.title')} body={t('community.empty.body')} />
  </DSColumn>
);

const styles = StyleSheet.create({
  empty: {
    ...DSScreenColumn,
    alignItems: 'center',
    backgroundColor: DSColors.surfaceTertiary,
    gap: DSGrid[20],
    justifyContent: 'center',
    padding: DSGrid[64],
  },
  loader: { ...DSScreenColumn, backgroundColor: DSColors.surfacePrimary },
  separator: { ...DSScreenColumn, backgroundColor: DSColors.surfaceTertiary, height: 4 },
});
