import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { skipToken } from '@reduxjs/toolkit/query';
import { DSScreen, FadeIn, useStickyNavScrollHandler } from 'design-system';
import { useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet, View, type ScrollView } from 'react-native';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { LowerLayer } from '~/platform/layers/LowerLayer';
import {
  useGetLatestNonEmptyPlanQuery,
  useGetMealScoreQuery,
  useGetPlanByStartDateQuery,
} from '~/services/planning/endpoints';
import type { PlanCategory } from '~/services/planning/types';
import { LateNotice } from '~/shared/lists/LateNotice';
import { Loaded } from '~/shared/lists/Loaded';
import { treatNotFoundAsNull } from '~/shared/lists/treat-not-found-as-null';
import { together } from '~/shared/lists/together';
import { usePlanning } from '~/shared/planning/use-planning';
import '~/translations/en/planning';
import { t } from '~/translations/i18n';
import { useAppNavigation, useAppRoute } from '~/utils/navigation';
import { getPlanStartDate, getWeekToPlan } from '~/utils/weeks';

import { PlanningAddRecipeModal } from '../add-recipe/PlanningAddRecipeModal';
import { useMealPlanModals } from '../announcements/use-meal-plan-modals';
import { useFreshPlan } from '../use-fresh-plan';
import { planWeekAt, useWeekOffset } from '../weeks/plan-week';
import { PlanningCycleScreen } from '../weeks/PlanningCycleScreen';
import { PlanningTopNavigation } from '../weeks/PlanningTopNavigation';
import { UnplannedWeekScreen } from '../weeks/UnplannedWeekScreen';
import { PlanContent } from './PlanContent';
import { PlanEmpty } from './PlanEmpty';
import { PlanCycleLoading, PlanError } from './PlanStatus';
import { useAddCarriedRecipe } from './use-add-carried-recipe';

const FIRST_WEEK = -6;
const LAST_WEEK = 1;

/** One week of the member's meal plan. */
export function PlanningPlanScreen() {
  const { params } = useAppRoute<'Plan'>();
  const { source, recipeToAdd } = params ?? {};
  const weekOfRoute = params?.weekOffset ?? 0;
  const { weekOffset, moveTo } = useShownWeek(weekOfRoute);
  useFreshPlan(weekOffset);
  const planning = usePlanning({ weekOffset });
  const { currentPlan, currentPlanError } = planning;
  const score = usePlanScore(currentPlan?.id);
  useMealPlanModals(source);
  const { addingTo, openFor, isOpen, close } = useAddRecipeSheet(params?.planUpdated);
  // The member chose `recipeToAdd` for the week to plan, so it isn't added while another week is shown.
  const isWeekToPlan = weekOffset === getWeekToPlan();
  useAddCarriedRecipe({ recipe: recipeToAdd, source }, isWeekToPlan ? currentPlan : undefined);
  useTrackView({
    plan_score: score.value,
    number_of_recipes: currentPlan?.planned_recipes.length,
    weekOffset,
    source,
  });

  const scrollView = useRef<ScrollView>(null);
  const { scrollY, scrollHandler } = useStickyNavScrollHandler();
  const [headerHeight, setHeaderHeight] = useState<number>();

  const waiting = (
    <>
      <LateNotice />
      <PlanCycleLoading />
    </>
  );
  const body = () => {
    if (planning.currentPlanIsLoading) return waiting;
    if (currentPlan && (currentPlan.planned_recipes.length > 0 || currentPlanError)) {
      return (
        <PlanContent
          planning={planning}
          plan={currentPlan}
          score={score}
          weekOffset={weekOffset}
          onAddRecipe={openFor}
          onHeaderLayout={setHeaderHeight}
        />
      );
    }
    if (currentPlan) return <PlanEmpty onPressAddFirstMeal={() => openFor('DINNER')} />;
    if (currentPlanError && planning.currentPlanIsFetching) return waiting;
    if (currentPlanError) return <PlanError onRetry={planning.refetchCurrentPlan} />;
    if (weekOffset < 0) return <UnplannedWeekScreen />;
    return <WeekToPlan weekOffset={weekOffset} source={source} recipeToAdd={recipeToAdd} />;
  };

  return (
    <View style={styles.fill}>
      <LowerLayer isCovered={isOpen}>
        <DSScreen
          backgroundColor="surfaceSecondary"
          innerRef={scrollView}
          onScroll={scrollHandler}
          stickyHeader={
            <PlanningTopNavigation
              source={source}
              scrollY={scrollY}
              scrollYOffset={headerHeight && headerHeight * 0.8}
              planScore={score.value}
              scrollToTop={() => scrollView.current?.scrollTo({ y: 0, animated: true })}
              weekOffset={weekOffset}
              hasReachedPreviousPlansEnd={weekOffset <= FIRST_WEEK}
              hasReachedNextPlansEnd={weekOffset >= LAST_WEEK}
              onMove={moveTo}
            />
          }
        >
          <FadeIn key={weekOffset} style={styles.body}>
            {body()}
          </FadeIn>
        </DSScreen>
      </LowerLayer>
      <PlanningAddRecipeModal
        isOpen={isOpen}
        setIsOpen={close}
        planCategory={addingTo}
        weekOffset={weekOffset}
      />
    </View>
  );
}

/** Returns the week to show. It follows the route, and `moveTo` changes it. */
function useShownWeek(weekOfRoute: number) {
  const [shown, setShown] = useState({ weekOfRoute, week: planWeekAt(weekOfRoute) });
  if (shown.weekOfRoute !== weekOfRoute) setShown({ weekOfRoute, week: planWeekAt(weekOfRoute) });
  const weekOffset = useWeekOffset(shown.week);
  const moveTo = useCallback(
    (direction: 'next' | 'previous') => {
      const target = weekOffset + (direction === 'next' ? 1 : -1);
      if (target < FIRST_WEEK || target > LAST_WEEK) return;
      analyticsService.track({ type: 'planning_top_navigation_tapped', weekOffset, direction });
      setShown({ weekOfRoute, week: planWeekAt(target) });
    },
    [weekOfRoute, weekOffset],
  );
  return { weekOffset, moveTo };
}

function usePlanScore(planId: string | undefined) {
  const { currentData, isFetching } = useGetMealScoreQuery(planId ? { planId } : skipToken);
  return { value: currentData?.score ?? undefined, isLoading: isFetching && !currentData };
}

/**
 * State of the sheet that adds a recipe. It is hidden while another screen is open, and closes if that screen
 * has added a recipe.
 */
function useAddRecipeSheet(planUpdated = false) {
  const navigation = useAppNavigation();
  const isFocused = useIsFocused();
  const [isWanted, setIsWanted] = useState(false);
  const [addingTo, setAddingTo] = useState<PlanCategory>('DINNER');
  useFocusEffect(
    useCallback(() => {
      if (!planUpdated) return;
      setIsWanted(false);
      navigation.setParams({ planUpdated: false });
    }, [planUpdated, navigation]),
  );
  const openFor = (plan_category: PlanCategory) => {
    analyticsService.track({ type: 'add_new_recipe_to_plan_tapped', plan_category });
    setAddingTo(plan_category);
    setIsWanted(true);
  };
  return {
    addingTo,
    openFor,
    isOpen: isWanted && isFocused && !planUpdated,
    close: () => setIsWanted(false),
  };
}

interface ShownPlan {
  plan_score?: number;
  number_of_recipes?: number;
  weekOffset: number;
  source?: string;
}

function useTrackView({ plan_score, number_of_recipes, weekOffset, source }: ShownPlan) {
  useEffect(() => {
    analyticsService.track({ type: 'planning_viewed', plan_score, number_of_recipes, weekOffset, source });
  }, [plan_score, number_of_recipes, weekOffset, source]);
}

type WeekToPlanProps = Pick<
  Parameters<typeof PlanningCycleScreen>[0],
  'weekOffset' | 'source' | 'recipeToAdd'
>;

/** Offers to plan the week. Loads other plans first, to know whether one can be repeated. */
function WeekToPlan(props: WeekToPlanProps) {
  const query = together({
    current: useGetPlanByStartDateQuery({ startDate: getPlanStartDate() }),
    latest: treatNotFoundAsNull(useGetLatestNonEmptyPlanQuery()),
  });
  return (
    <Loaded
      query={query}
      placeholder={<PlanCycleLoading />}
      failure={{ title: t('planning.landing.fetch-error.title') }}
    >
      {({ current, latest }) => (
        <PlanningCycleScreen
          {...props}
          hasCurrentPlan={!!current?.planned_recipes.length}
          hasPreviousPlan={latest !== null}
        />
      )}
    </Loaded>
  );
}

const styles = StyleSheet.create({ body: { flexGrow: 1 }, fill: { flex: 1 } });
