import { useEffect, useMemo, useState, type ComponentProps } from 'react';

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
  // Nothing is drawn for a page that is merely asked for.
  const { pages, isLoading, fetchNextPage, refetch } = useGetPostsInfiniteQuery(
    { groupId, sort },
    {
      selectFromResult: ({ currentData, isFetching }) => ({
        pages: currentData?.pages,
        isLoading: isFetching && !currentData,
      }),
    },
  );
  const count = useShownPages(pages?.length);
  const posts = useMemo(() => joinPages(pages?.slice(0, count)), [pages, count]);

  return (
    <CommunityListPosts
      {...listProps}
      posts={posts}
      userRoles={roles?.roles ?? noRoles}
      postVariant="postForGroup"
      isLoading={isLoading}
      onRefresh={refetch}
      onEndReached={fetchNextPage}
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
