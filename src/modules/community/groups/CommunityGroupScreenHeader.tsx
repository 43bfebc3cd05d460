import { buildTopNavigationRoundButtonItems, DSScreenColumn, DSTopNavigation } from 'design-system';
import type { ScrollOffset } from 'design-system/blocks/screen/scroll-offset';
import { useRef } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { analyticsService } from '~/analytics/classic/analytics-service';
import type { ActionSheetHandle } from '~/shared/dialogs/KivActionSheet';
import '~/translations/en/community';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

import { CommunityActionSheet, type MenuOption } from '../menu/CommunityActionSheet';
import { backButton } from '../top-bar';
import { useClubMembership } from './use-club-membership';

export const COMMUNITY_GROUP_HEADER_BOTTOM_PADDING = 16;

/** Scroll offset, in pixels, at which the bar is completely in the club's colour. */
const COLOURED_AT = 350;

interface Props {
  scrollY: ScrollOffset;
  groupId: string;
  hasJoined: boolean;
  themeColour?: string;
  goBack: () => void;
  onHeartPress: () => void;
}

/** The bar over the club's picture. It takes on the club's colour as the member scrolls. */
export function CommunityGroupScreenHeader({
  scrollY,
  groupId,
  hasJoined,
  themeColour = '#FFFFFF',
  goBack,
  onHeartPress,
}: Props) {
  const menu = useCommunityGroupActionSheet(groupId, hasJoined);
  const opacity = scrollY.interpolate({
    inputRange: [0, COLOURED_AT],
    outputRange: [0, 1],
    extrapolate: 'clamp',
  });
  const heart = {
    iconName: 'HeartFilled',
    accessibilityLabel: t('community.top-navigation.favourite-button.accessibility-label'),
    accessibilityHint: t('community.top-navigation.favourite-button.accessibility-hint'),
    testID: 'community-group-screen-header-heart-button',
    onPress: onHeartPress,
  } as const;
  const more = {
    iconName: 'MenuVDotsCentre',
    accessibilityLabel: t('community.top-navigation.more-options-button.accessibility-label'),
    accessibilityHint: t('community.top-navigation.more-options-button.accessibility-hint'),
    onPress: menu.show,
  } as const;

  return (
    <View style={styles.bar}>
      <Animated.View style={[StyleSheet.absoluteFill, { backgroundColor: themeColour, opacity }]} />
      <View style={DSScreenColumn}>
        <DSTopNavigation
          colorVariant="transparent"
          testID="community-group-screen-header"
          leftItems={buildTopNavigationRoundButtonItems([backButton(goBack)])}
          rightItems={buildTopNavigationRoundButtonItems(hasJoined ? [heart, more] : [more])}
        />
      </View>
      <CommunityActionSheet ref={menu.ref} title={menu.title} options={menu.options} />
    </View>
  );
}

function useCommunityGroupActionSheet(groupId: string, hasJoined: boolean) {
  const navigation = useAppNavigation();
  const ref = useRef<ActionSheetHandle>(null);
  const changeMembership = useClubMembership(groupId);
  const guidelines: MenuOption = {
    title: t('community.group.menu-option.guidelines'),
    onPress: () => {
      analyticsService.track({ type: 'community_view_guidelines_tapped', group_id: groupId });
      navigation.navigate('Community.Guidelines');
    },
  };
  const leave: MenuOption = {
    title: t('community.group.menu-option.leave'),
    isDestructive: true,
    onPress: () => void changeMembership('leave', false),
  };
  const cancel: MenuOption = { title: t('community.post.menu-option.cancel') };
  return {
    ref,
    title: t('community.group.menu-option.title'),
    options: hasJoined ? [guidelines, leave, cancel] : [guidelines, cancel],
    show: () => {
      analyticsService.track({ type: 'community_group_3dots_tapped', group_id: groupId });
      ref.current?.show();
    },
  };
}

const styles = StyleSheet.create({
  bar: {
    left: 0,
    paddingBottom: COMMUNITY_GROUP_HEADER_BOTTOM_PADDING,
    position: 'absolute',
    right: 0,
    top: 0,
    zIndex: 1,
  },
});
