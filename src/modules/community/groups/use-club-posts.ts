import { useMemo } from 'react';

import { joinPages, useGetPostsInfiniteQuery } from '~/services/social-gateway/endpoints';
import type { PostSort } from '~/services/social-gateway/types';

/** The posts of a club, of which more come at the end of the list. */
export function useClubPosts(groupId: string, sort: PostSort) {
  const { currentData, isFetching, hasNextPage, fetchNextPage, refetch } = useGetPostsInfiniteQuery({
    groupId,
    sort,
  });
  const pages = currentData?.pages;
  const posts = useMemo(() => joinPages(pages), [pages]);
  return {
    posts,
    isLoading: isFetching && !currentData,
    refresh: async () => void (await refetch()),
    loadMore: async () => {
      if (hasNextPage && !isFetching) await fetchNextPage();
    },
  };
}
