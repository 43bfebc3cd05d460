import { DSColors, DSGrid, DSScreen, DSScreenColumn, useStickyNavScrollHandler } from 'design-system';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { useGetGroupsQuery, useGetPostsInfiniteQuery } from '~/services/social-gateway/endpoints';
import type { PostSort } from '~/services/social-gateway/types';
import { LoadedScreen } from '~/shared/lists/LoadedScreen';
import '~/translations/en/community';
import { t } from '~/translations/i18n';
import { useAppNavigation, useAppRoute } from '~/utils/navigation';

import { NotFound } from '../NotFound';
import { CommunitySortActivities } from '../posts/CommunitySortActivities';
import { ClubPosts } from './ClubPosts';
import {
  COMMUNITY_GROUP_HEADER_BOTTOM_PADDING,
  CommunityGroupScreenHeader,
} from './CommunityGroupScreenHeader';
import {
  CommunityGroupAddPost,
  CommunityGroupScreenHeaderAnimatedImage,
  CommunityGroupScreenHeroText,
} from './GroupHero';
import { useClubMembership } from './use-club-membership';

/**
 * Height of the join button. Members of the club don't see the button, so their hero is this much shorter.
 */
const JOIN_BUTTON_HEIGHT = 68;

/** Space for the buttons of the bar, which covers the top of the hero. */
const BAR_BUTTONS = DSGrid[64];
const LARGEST_PICTURE = 480;

const nothing = {};

export function CommunityGroupScreen() {
  const navigation = useAppNavigation();
  const { groupId } = useAppRoute<'Community.Group'>().params;
  const insets = useSafeAreaInsets();
  const size = Math.min(useWindowDimensions().width, LARGEST_PICTURE);
  const { scrollY, scrollHandler } = useStickyNavScrollHandler();
  const [sort, setSort] = useState<PostSort>('LATEST_PUBLISHED_FIRST');

  const groups = useGetGroupsQuery();
  // Requests the posts at the same time as the club. `ClubPosts` shows them.
  useGetPostsInfiniteQuery({ groupId, sort }, { selectFromResult: () => nothing });
  const changeMembership = useClubMembership(groupId);

  const group = groups.currentData?.find(({ id }) => id === groupId);
  if (!group) {
    return (
      <LoadedScreen query={groups}>
        {() => (
          <DSScreen scrollDisabled>
            <NotFound
              text={t('community.group.not-found.error')}
              accessibilityLabel={t('community.group.not-found.accessibility-label')}
            />
          </DSScreen>
        )}
      </LoadedScreen>
    );
  }

  const track = (type: string) => analyticsService.track({ type, group_id: groupId });
  const { has_joined: hasJoined } = group;
  const heroHeight = size - COMMUNITY_GROUP_HEADER_BOTTOM_PADDING - (hasJoined ? JOIN_BUTTON_HEIGHT : 0);

  return (
    <DSScreen scrollDisabled horizontalPadding={false} backgroundColor="surfacePrimary">
      <CommunityGroupScreenHeaderAnimatedImage image={group.hero_image_url} scrollY={scrollY} size={size} />
      <CommunityGroupScreenHeader
        scrollY={scrollY}
        groupId={groupId}
        hasJoined={hasJoined}
        themeColour={group.theme_colour}
        goBack={() => {
          track('community_group_back_tapped');
          navigation.goBack();
        }}
        onHeartPress={() => {
          track('community_group_leave_tapped');
          void changeMembership('leave');
        }}
      />
      <ClubPosts
        groupId={groupId}
        sort={sort}
        onScroll={scrollHandler}
        progressViewOffset={insets.top}
        ListHeaderComponent={
          <View style={DSScreenColumn}>
            <View style={[styles.hero, { minHeight: heroHeight, paddingTop: insets.top + BAR_BUTTONS }]}>
              <CommunityGroupScreenHeroText
                group={group}
                scrollY={scrollY}
                imageSize={size}
                onJoinPress={() => {
                  track('community_group_join_tapped');
                  void changeMembership('follow');
                }}
              />
            </View>
            <CommunityGroupAddPost
              onPress={() => {
                track('community_group_create_post_tapped');
                navigation.navigate('Community.PostEditor', { groupId });
              }}
            />
            <View style={[styles.line, { height: 4 }]} />
            <CommunitySortActivities activityType="post" selectedOption={sort} onOptionPress={setSort} />
            <View style={[styles.line, { height: 2 }]} />
          </View>
        }
      />
    </DSScreen>
  );
}

const styles = StyleSheet.create({
  hero: { justifyContent: 'flex-end' },
  line: { backgroundColor: DSColors.surfaceTertiary },
});
