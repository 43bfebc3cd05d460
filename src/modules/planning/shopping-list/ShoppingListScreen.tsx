import {
  DSChipGroup,
  DSColors,
  DSColumn,
  DSGrid,
  DSHeader,
  DSScreen,
  DSTextBlock,
  DSTopNavigation,
} from 'design-system';
import { useEffect, useMemo, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { analyticsService } from '~/analytics/classic/analytics-service';
import type { Plan } from '~/services/planning/types';
import { typeformURL } from '~/shared/browser/form-urls';
import { shoppingListNoItemsImage } from '~/shared/planning/planning-images';
import { Loaded } from '~/shared/lists/Loaded';
import { usePlanning } from '~/shared/planning/use-planning';
import { useProfile } from '~/store/slices/auth-selectors';
import '~/translations/en/planning';
import { t } from '~/translations/i18n';
import { useAppNavigation, useAppRoute } from '~/utils/navigation';

import { useAskToRemove } from '../use-ask-to-remove';
import { useFreshPlan } from '../use-fresh-plan';
import { planWeekAt, useWeekOffset } from '../weeks/plan-week';
import { countItems, groupIngredients, type ShoppingListIngredient } from './ingredients';
import { listStyles } from './list-styles';
import { ShoppingListAllSection } from './ShoppingListAllSection';
import { ShoppingListByRecipeSection } from './ShoppingListByRecipeSection';
import { useShareShoppingList } from './use-share-shopping-list';

const SHOPPING_BASKET_FORM = 'shopping-basket';

const modes = {
  all: 'planning.shopping-list.display-modes.all',
  byRecipe: 'planning.shopping-list.display-modes.by-recipe',
} as const;
type Mode = keyof typeof modes;

/** The shopping list for a week's plan. */
export function ShoppingListScreen() {
  const navigation = useAppNavigation();
  const { params } = useAppRoute<'ShoppingList'>();
  const [week] = useState(() => planWeekAt(params?.weekOffset ?? 0));
  const weekOffset = useWeekOffset(week);
  useFreshPlan(weekOffset);
  const planning = usePlanning({ weekOffset });
  const { targetPlan, targetPlanQuery } = planning;
  const ingredients = useMemo(
    () => (targetPlan ? groupIngredients(targetPlan.id, targetPlan.planned_recipes) : []),
    [targetPlan],
  );
  const [mode, setMode] = useState<Mode>('all');
  const origin = { component: 'shopping_list', source: 'planning_shopping_list' };
  const askToRemove = useAskToRemove(targetPlan, origin);
  useTrackView({ plan: targetPlan, ingredients, mode, isFetching: targetPlanQuery.isFetching });

  const drawList = (plan: Plan | null) => {
    if (!plan?.planned_recipes.length) return <NoItemsInPlan />;
    const footer = <ShoppingListActions plan={plan} ingredients={ingredients} />;
    return (
      <>
        <View style={mode === 'all' ? styles.fill : styles.hidden}>
          <ShoppingListAllSection ingredients={ingredients} footer={footer} />
        </View>
        <View style={mode === 'byRecipe' ? styles.fill : styles.hidden}>
          <ShoppingListByRecipeSection
            targetPlan={plan}
            isEditable={weekOffset >= 0}
            onUpdateRecipeQuantity={({ planned_recipe_id: recipeId }, newQuantity) => {
              if (recipeId) planning.updateRecipePlannedQuantity({ recipeId, newQuantity });
            }}
            onRemoveRecipe={askToRemove}
            footer={footer}
          />
        </View>
      </>
    );
  };

  return (
    <DSScreen
      backgroundColor="surfaceSecondary"
      horizontalPadding={false}
      scrollDisabled
      keyboardAvoiding={false}
      stickyHeader={
        <DSTopNavigation
          colorVariant="transparent"
          title={t('planning.shopping-list.screen-title')}
          back={() => navigation.goBack()}
        />
      }
    >
      <View style={styles.modes}>
        <DSChipGroup
          chipData={Object.keys(modes) as Mode[]}
          size="M"
          unselectedColor="surfacePrimary"
          initialSelection={['all']}
          chipTitle={(key) => t(modes[key])}
          chipAlignment="center"
          onChipSelectionChange={([selected = 'all']) => setMode(selected)}
        />
      </View>
      <Loaded query={targetPlanQuery}>{drawList}</Loaded>
    </DSScreen>
  );
}

interface Shown {
  plan?: Plan;
  ingredients: ShoppingListIngredient[];
}

function useTrackView({ plan, ingredients, mode, isFetching }: Shown & { mode: Mode; isFetching: boolean }) {
  const { number_of_items, number_of_items_grouped, number_of_recipes } = countItems(plan, ingredients);
  useEffect(() => {
    if (isFetching || number_of_recipes === 0) return;
    analyticsService.track({
      type: 'shopping_list_viewed',
      display_mode: mode,
      number_of_items,
      number_of_items_grouped,
      number_of_recipes,
    });
  }, [mode, isFetching, number_of_items, number_of_items_grouped, number_of_recipes]);
}

function ShoppingListActions({ plan, ingredients }: Shown) {
  const navigation = useAppNavigation();
  const profile = useProfile();
  const shareList = useShareShoppingList(ingredients, plan);
  const openForm = () => {
    analyticsService.track({ type: 'shopping_list_shop_fake_door_tapped', ...countItems(plan, ingredients) });
    navigation.push('FeedbackForm', { typeformUrl: typeformURL(SHOPPING_BASKET_FORM, profile) });
  };
  const arrow = {
    type: 'roundButton',
    iconName: 'ArrowRightSmallCentreAligned',
    buttonVariant: 'quinary',
  } as const;
  return (
    <DSColumn style={styles.actions}>
      <View style={[listStyles.card, styles.action]}>
        <DSHeader
          header={t('planning.shopping-list.share.export')}
          headerStyle="bold"
          iconName="ExportArrowUp"
          accessibilityLabel={t('planning.shopping-list.share.button-accessibility-label')}
          accessibilityHint={t('planning.shopping-list.share.button-accessibility-hint')}
          rightItemProps={arrow}
          onPress={() => void shareList()}
        />
      </View>
      <View style={[listStyles.card, styles.action]}>
        <DSHeader
          header={t('planning.shopping-list.shopping-basket.title')}
          headerStyle="bold"
          iconName="BuyTrolley"
          accessibilityLabel={t('planning.shopping-list.shopping-basket.button-accessibility-label')}
          accessibilityHint={t('planning.shopping-list.shopping-basket.button-accessibility-hint')}
          rightItemProps={arrow}
          onPress={openForm}
        />
      </View>
    </DSColumn>
  );
}

const NoItemsInPlan = () => (
  <DSColumn style={styles.middle}>
    <Image source={shoppingListNoItemsImage} accessible={false} style={styles.picture} />
    <DSTextBlock
      size="M"
      isCentered
      title={t('planning.shopping-list.no-items.title')}
      body={t('planning.shopping-list.no-items.body')}
    />
  </DSColumn>
);

const styles = StyleSheet.create({
  action: { paddingHorizontal: DSGrid[16] },
  actions: { gap: DSGrid[8], paddingTop: DSGrid[16] },
  fill: { flex: 1 },
  hidden: { display: 'none' },
  middle: {
    alignItems: 'center',
    flex: 1,
    gap: DSGrid[16],
    justifyContent: 'center',
    padding: DSGrid[32],
  },
  modes: { alignItems: 'center', backgroundColor: DSColors.surfaceSecondary, paddingBottom: DSGrid[16] },
  picture: { height: 60, width: 60 },
});
