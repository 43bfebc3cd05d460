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
 * The posts of a club, of which more come at the end of the list. They are asked for here, so that a page that comes
 * in while the member scrolls draws nothing else of the screen anew.
 */
export function ClubPosts({ groupId, sort, ...listProps }: Props) {
  const { data: roles } = useGetUserRolesQuery();
  // Nothing is drawn for a page that is merely asked for.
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
  // Others write while the app lies in a pocket.
  useAppStateEffect({
    async onForeground() {
      await refetch();
      // The list has told of its end already, and won't again where nobody wrote anything.
      if (isFetchNextPageError) await fetchNextPage();
    },
  });
  const readFirstPage = useCallback(() => refetch({ refetchCachedPages: false }), [refetch]);
  const readNextPage = useCallback(async () => {
    let answer = await fetchNextPage();
    while (wasReplaced(answer)) answer = await fetchNextPage();
    // The list tells of its end once, and no page comes while all are read again.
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

/** How many pages are drawn: one that comes in while the member scrolls waits until the next frame is out. */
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
