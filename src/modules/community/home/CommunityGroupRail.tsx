import { DSCardItem, DSColumn, DSGrid, DSRectLoader, DSRow, DSText } from 'design-system';
import { ScrollView, StyleSheet, View } from 'react-native';

import { analyticsService } from '~/analytics/classic/analytics-service';
import type { CommunityGroup } from '~/services/social-gateway/types';
import '~/translations/en/community';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

const CommunityGroupCardWidth = 150;
const GAP = 2;

interface Props {
  title: string;
  groups: CommunityGroup[];
}

/** A horizontal list of the clubs in one category. */
export const CommunityGroupRail = ({ title, groups }: Props) => (
  <DSColumn style={styles.rail}>
    <DSText typography="p1Regular" accessibilityRole="header" style={styles.title}>
      {title}
    </DSText>
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      snapToInterval={CommunityGroupCardWidth + GAP}
      contentContainerStyle={styles.cards}
    >
      {groups.map((group) => (
        <CommunityGroupCard key={group.id} group={group} />
      ))}
    </ScrollView>
  </DSColumn>
);

function CommunityGroupCard({ group }: { group: CommunityGroup }) {
  const navigation = useAppNavigation();
  const open = () => {
    const { id: group_id } = group;
    analyticsService.track({ type: 'community_group_tapped', source: 'community_home_rail', group_id });
    navigation.navigate('Community.Group', { groupId: group_id });
  };
  const heart = {
    variant: 'quaternary',
    iconName: 'HeartFilled',
    accessibilityLabel: `${t('community.top-navigation.favourite-button.accessibility-label')}, ${group.display_name}`,
    onPress: open,
  } as const;
  return (
    <DSCardItem
      size="small"
      variant="containerLess"
      title={group.display_name}
      subtitle={t('community.group.members', { count: group.number_of_members })}
      imageUrl={group.image_url}
      imagePlaceholderIconName="People"
      topRightButtonsProps={group.has_joined ? [heart] : undefined}
      onPress={open}
    />
  );
}

/** A placeholder while the clubs are loading. */
export const CommunityGroupRailLoader = () => (
  <DSRow style={styles.cards}>
    {[1, 2, 3].map((place) => (
      <DSColumn key={place} style={styles.loader}>
        <View style={styles.pictureLoader}>
          <DSRectLoader />
        </View>
        <View style={styles.textLoader}>
          <DSRectLoader />
        </View>
      </DSColumn>
    ))}
  </DSRow>
);

const styles = StyleSheet.create({
  cards: { gap: GAP, paddingHorizontal: DSGrid[16] },
  loader: { gap: DSGrid[12], height: 180, width: CommunityGroupCardWidth },
  pictureLoader: { height: 128 },
  rail: { gap: DSGrid[12] },
  textLoader: { height: 16, width: '80%' },
  title: { paddingHorizontal: DSGrid[16] },
});
