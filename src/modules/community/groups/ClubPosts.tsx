import { DSColors, DSColumn, DSGrid, DSIcon, DSScreenColumn, DSTextBlock } from 'design-system';
import { useCallback, useEffect, useMemo, useState, type ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

import { useAppStateEffect } from '~/platform/app-state/use-app-state-effect';
import { wasReplaced } from '~/services/base/dispatch-endpoint';
import { joinPages, useGetPostsInfiniteQuery } from '~/services/social-gateway/endpoints';
import { useGetUserRolesQuery } from '~/services/social-gateway/participant-endpoints';
import type { PostSort } from '~/services/social-gateway/types';
import { Loaded } from '~/shared/lists/Loaded';
import '~/translations/en/community';
import { t } from '~/translations/i18n';

import { CommunityListPosts } from '../posts/CommunityListPosts';
import { CommunityPostContentLoader } from '../posts/PostLoader';

interface Props extends Pick<
  ComponentProps<typeof CommunityListPosts>,
  'ListHeaderComponent' | 'onScroll' | 'progressViewOffset'
> {
  groupId: string;
  sort: PostSort;
}

const noRoles: string[] = [];

/**
 * The posts of a club. Loads more at the end of the list. The query is in this component, so that a new page
 * doesn't re-render the rest of the screen.
 */
export function ClubPosts({ groupId, sort, ...listProps }: Props) {
  const { data: roles } = useGetUserRolesQuery();
  // Selects only these fields, to avoid a re-render when a further page is requested.
  const { pages, isFetching, error, isFetchNextPageError, fetchNextPage, refetch } = useGetPostsInfiniteQuery(
    { groupId, sort },
    {
      selectFromResult: (query) => ({
        pages: query.currentData?.pages,
        isFetching: query.isFetching && !query.currentData,
        error: query.error,
        isFetchNextPageError: query.isFetchNextPageError,
      }),
    },
  );
  // Reloads the posts, because others may have written while the app was in the background.
  useAppStateEffect({
    async onForeground() {
      await refetch();
      // Loads the page that failed before. `onEndReached` doesn't run again if the list hasn't changed.
      if (isFetchNextPageError) await fetchNextPage();
    },
  });
  const readFirstPage = useCallback(() => refetch({ refetchCachedPages: false }), [refetch]);
  const readNextPage = useCallback(async () => {
    let answer = await fetchNextPage();
    while (wasReplaced(answer)) answer = await fetchNextPage();
    // If the posts were being reloaded, no further page was loaded. Asks again, because `onEndReached` runs
    // only once.
    if (answer.isSuccess && answer.direction !== 'forward') await fetchNextPage();
  }, [fetchNextPage]);
  const count = useShownPages(pages?.length);
  const posts = useMemo(() => joinPages(pages?.slice(0, count)), [pages, count]);

  return (
    <CommunityListPosts
      {...listProps}
      posts={posts}
      sort={sort}
      userRoles={roles?.roles ?? noRoles}
      postVariant="postForGroup"
      onTryAgain={pages && error && (isFetchNextPageError ? fetchNextPage : refetch)}
      ListEmptyComponent={
        <Loaded
          query={{ currentData: pages, isFetching, error, refetch }}
          isPart
          placeholder={<CommunityPostContentLoader />}
        >
          {() => <CommunityEmptyGroupContent />}
        </Loaded>
      }
      onRefresh={readFirstPage}
      onEndReached={readNextPage}
    />
  );
}

/**
 * Returns how many pages to render. A new page is rendered a moment later, so that it doesn't delay the
 * current frame.
 */
function useShownPages(loaded = 1) {
  const [shown, setShown] = useState(1);
  useEffect(() => {
    const timer = setTimeout(() => setShown(loaded));
    return () => clearTimeout(timer);
  }, [loaded]);
  return shown;
}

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
    flexGrow: 1,
    gap: DSGrid[20],
    justifyContent: 'center',
    padding: DSGrid[64],
  },
});
