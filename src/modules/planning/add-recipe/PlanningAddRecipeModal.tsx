import { DSCard, DSColors, DSColumn, DSGrid, DSHeader, DSRoundButton } from 'design-system';
import { StyleSheet, View } from 'react-native';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { lowercasePlanCategory, type PlanCategory } from '~/services/planning/types';
import { BottomModal } from '~/shared/bottom-modal/BottomModal';
import { Loaded } from '~/shared/lists/Loaded';
import {
  planningSourceFavouritesImage,
  planningSourceImportRecipeImage,
} from '~/shared/planning/planning-images';
import { setRecipeFilter } from '~/store/slices/browse';
import { useAppDispatch } from '~/store/store';
import '~/translations/en/planning';
import '~/translations/en/app-messages';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

import { PlanningBrowseRecipesRail } from './PlanningBrowseRecipesRail';
import { useSuggestionFilter } from './use-suggestion-filter';

const screens = { browse: 'RecipeBrowse', favourites: 'MyRecipes', 'import-recipe': 'ImportRecipe' } as const;

const ways = [
  { option: 'favourites', image: planningSourceFavouritesImage },
  { option: 'import-recipe', image: planningSourceImportRecipeImage },
] as const;

interface Props {
  isOpen: boolean;
  setIsOpen: (isOpen: boolean) => void;
  planCategory: PlanCategory;
  weekOffset: number;
}

/** A sheet that offers ways to find a recipe for one meal of the plan. */
export function PlanningAddRecipeModal({ isOpen, setIsOpen, planCategory, weekOffset }: Props) {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const filter = useSuggestionFilter(planCategory);

  const select = (option: keyof typeof screens) => {
    analyticsService.track({
      type: 'planning_add_recipe_option_selected',
      option,
      plan_category: planCategory,
    });
    navigation.push('SearchStack', {
      screen: screens[option],
      flow: 'meal-planning',
      source: 'planning',
      planInfo: {
        planCategoryToAddTo: planCategory,
        weekOffsetToAddTo: weekOffset,
        addRecipeOption: option,
      },
    });
  };

  return (
    <BottomModal
      isOpen={isOpen}
      setIsOpen={setIsOpen}
      shouldCoverScreen={false}
      shouldShowCloseButton={false}
      containerStyle={styles.sheet}
    >
      <DSColumn style={styles.column}>
        <DSHeader
          header={t(`planning.add-recipe.meal-type.${lowercasePlanCategory(planCategory)}`)}
          headerStyle="bold"
          rightItemProps={{
            type: 'component',
            renderComponent: () => (
              <DSRoundButton
                variant="quaternary"
                size="m"
                iconName="CloseSmall"
                accessibilityLabel={t('app-messages.meal-close-snackbar')}
                onPress={() => setIsOpen(false)}
              />
            ),
          }}
        />
        <View style={styles.rail}>
          <Loaded query={filter} isPart>
            {(known) => (
              <PlanningBrowseRecipesRail
                planCategory={planCategory}
                weekOffset={weekOffset}
                filter={known}
                onSeeMoreSelected={() => {
                  dispatch(setRecipeFilter(known));
                  select('browse');
                }}
              />
            )}
          </Loaded>
        </View>
        {ways.map(({ option, image }) => (
          <DSCard
            key={option}
            imageSource={image}
            title={t(`planning.add-recipe.${option}.title`)}
            label={t(`planning.add-recipe.${option}.label`)}
            rightIcon={{ name: 'ArrowRightSmallCentreAligned' }}
            onPress={() => select(option)}
          />
        ))}
      </DSColumn>
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  column: { gap: DSGrid[8] },
  rail: { paddingBottom: DSGrid[8] },
  sheet: { backgroundColor: DSColors.surfaceSecondary },
});
