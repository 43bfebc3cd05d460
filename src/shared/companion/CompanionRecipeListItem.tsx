import { DSCardItem } from 'design-system';
import { memo } from 'react';
import { View } from 'react-native';

import { companionListItemDimensions } from './layout';

interface Props {
  name: string;
  subtitle?: string;
  imageUrl?: string;
  score?: number | null;
  isFavourite: boolean;
  onPress: () => void;
  onPressHeart: () => void;
  onPressPlan: () => void;
  heartLabel: string;
  planLabel: string;
}

/** A recipe on a rail, with its heart and the way into the meal plan. */
export const CompanionRecipeListItem = memo(function CompanionRecipeListItem({
  name,
  subtitle,
  imageUrl,
  score,
  isFavourite,
  onPress,
  onPressHeart,
  onPressPlan,
  heartLabel,
  planLabel,
}: Props) {
  return (
    <View style={companionListItemDimensions}>
      <DSCardItem
        size="large"
        title={name}
        subtitle={subtitle}
        imageUrl={imageUrl}
        imagePlaceholderIconName="LunchCentre"
        score={score}
        onPress={onPress}
        topRightButtonsProps={[
          {
            variant: 'quaternary',
            iconName: 'CalendarWeeklyMeal',
            accessibilityLabel: planLabel,
            onPress: onPressPlan,
          },
          {
            variant: 'quaternary',
            iconName: isFavourite ? 'HeartFilled' : 'Heart',
            accessibilityLabel: heartLabel,
            onPress: onPressHeart,
          },
        ]}
      />
    </View>
  );
});
