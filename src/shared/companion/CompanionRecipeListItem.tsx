import { DSCardItem } from 'design-system';
import { useFirstPress } from 'design-system/base/use-first-press';
import { View } from 'react-native';

import { useHeart } from '~/shared/favourites/use-heart';
import type { FoodsTabContextValue } from '~/shared/search-stack/FoodsTabContext';
import '~/translations/en/companion';
import { t } from '~/translations/i18n';

import { companionListItemDimensions } from './layout';
import { useCardState, type CardRecipe, type RecipeCards } from './use-recipe-cards';

interface Props {
  recipe: CardRecipe;
  subtitle?: string;
  imageUrl?: string;
  score?: number | null;
  cards: RecipeCards;
  /** Rail and position of the card, for analytics. */
  place?: FoodsTabContextValue;
  onPress: () => void;
  /** Called with the action of the button that was pressed. */
  onButtonPress?: (action: 'favourite' | 'unfavourite' | 'add_to_plan' | 'remove_from_plan') => void;
}

/** A recipe card with buttons for the favourites and the meal plan. */
export function CompanionRecipeListItem({
  recipe,
  subtitle,
  imageUrl,
  score,
  cards,
  place,
  onPress,
  onButtonPress,
}: Props) {
  const { width, height } = companionListItemDimensions;
  const { name = '' } = recipe;
  const { isFavourite: isListed, isPlanned } = useCardState(recipe, cards);
  const { isFavourite, press: changeHeart } = useHeart(isListed, (isChosen) => {
    onButtonPress?.(isChosen ? 'favourite' : 'unfavourite');
    return cards.changeFavourite({ recipe, place, isFavourite: isChosen });
  });
  // Ignores a quick second tap. The first one may have removed the recipe from the plan, and the second one
  // would add it again.
  const changePlan = useFirstPress(() => {
    (isPlanned ? cards.removeFromPlan : cards.addToPlan)({ recipe, place });
    onButtonPress?.(isPlanned ? 'remove_from_plan' : 'add_to_plan');
  });
  return (
    <View style={{ width, minHeight: height }}>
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
            iconName: isPlanned ? 'CalendarWeeklyMealSelected' : 'CalendarWeeklyMeal',
            accessibilityLabel: t(`companion.recipe-card.${isPlanned ? 'unplan' : 'plan'}`, { name }),
            onPress: changePlan,
          },
          {
            variant: 'quaternary',
            iconName: isFavourite ? 'HeartFilled' : 'Heart',
            accessibilityLabel: t(`companion.recipe-card.${isFavourite ? 'unfavourite' : 'favourite'}`, {
              name,
            }),
            onPress: () => void changeHeart(),
          },
        ]}
      />
    </View>
  );
}
