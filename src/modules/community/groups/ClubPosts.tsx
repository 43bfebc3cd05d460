import { useCallback, useMemo, type ComponentProps } from 'react';

import { joinPages, useGetPostsInfiniteQuery } from '~/services/social-gateway/endpoints';
import { useGetUserRolesQuery } from '~/services/social-gateway/participant-endpoints';
import type { PostSort } from '~/services/social-gateway/types';

import { CommunityListPosts } from '../posts/CommunityListPosts';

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
  const { currentData, isFetching, hasNextPage, fetchNextPage, refetch } = useGetPostsInfiniteQuery({
    groupId,
    sort,
  });
  const pages = currentData?.pages;
  const posts = useMemo(() => joinPages(pages), [pages]);
  const loadMore = useCallback(async () => {
    if (hasNextPage && !isFetching) await fetchNextPage();
  }, [hasNextPage, isFetching, fetchNextPage]);

  return (
    <CommunityListPosts
      {...listProps}
      posts={posts}
      userRoles={roles?.roles ?? noRoles}
      postVariant="postForGroup"
      isLoading={isFetching && !currentData}
      onRefresh={refetch}
      onEndReached={loadMore}
    />
  );
}
