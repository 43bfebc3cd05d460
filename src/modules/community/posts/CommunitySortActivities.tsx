import { DSChip, DSColors, DSGrid, DSRow } from 'design-system';
import { StyleSheet } from 'react-native';

import type { PostSort } from '~/services/social-gateway/types';
import '~/translations/en/community';
import { t } from '~/translations/i18n';

const sorts = {
  post: { LATEST_PUBLISHED_FIRST: 'all_posts', LATEST_ACTIVITY_FIRST: 'new_activity' },
  comment: { EARLIEST_PUBLISHED_FIRST: 'all_comments', LATEST_ACTIVITY_FIRST: 'new_activity' },
} as const;

interface Props {
  activityType: keyof typeof sorts;
  selectedOption: PostSort;
  onOptionPress: (sort: PostSort) => void;
}

export const CommunitySortActivities = ({ activityType, selectedOption, onOptionPress }: Props) => (
  <DSRow style={styles.row}>
    {Object.entries(sorts[activityType]).map(([sort, name]) => (
      <DSChip
        key={sort}
        size="M"
        text={t(`community.group.sort-options.${name}`)}
        isSelected={sort === selectedOption}
        unselectedColor="surfacePrimary"
        onPress={() => onOptionPress(sort as PostSort)}
      />
    ))}
  </DSRow>
);

const styles = StyleSheet.create({
  row: { backgroundColor: DSColors.surfacePrimary, flexWrap: 'wrap', gap: DSGrid[8], padding: DSGrid[16] },
});
