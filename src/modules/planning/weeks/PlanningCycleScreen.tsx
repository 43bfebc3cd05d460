import { DSButton, DSGrid, DSTextBlock } from 'design-system';
import { useEffect } from 'react';
import { Image, StyleSheet } from 'react-native';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { planningCycleDishImage } from '~/shared/planning/planning-images';
import type { RecipeToAdd } from '../recipe-to-add';
import '~/translations/en/planning';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

import { HighlightedTitle } from '../HighlightedTitle';
import { SlideIn } from './SlideIn';

const PlanningCycleChoice = {
  NEW: 'new',
  REPEAT_LAST: 'repeat-last',
  REPEAT_CURRENT: 'repeat-current',
} as const;

interface Props {
  weekOffset: number;
  /** Whether the member has ever had a plan with recipes. */
  hasPreviousPlan: boolean;
  /** Whether this week's plan has recipes. */
  hasCurrentPlan: boolean;
  recipeToAdd?: RecipeToAdd;
  source?: string;
}

/** Offers to plan a week that has no plan, by repeating one or from scratch. */
export function PlanningCycleScreen({
  weekOffset,
  hasPreviousPlan,
  hasCurrentPlan,
  recipeToAdd,
  source,
}: Props) {
  const navigation = useAppNavigation();
  const choice = hasCurrentPlan
    ? PlanningCycleChoice.REPEAT_CURRENT
    : hasPreviousPlan
      ? PlanningCycleChoice.REPEAT_LAST
      : PlanningCycleChoice.NEW;

  useEffect(() => {
    if (weekOffset === 1) analyticsService.track({ type: 'planning_next_week_empty_state_viewed', source });
  }, [source, weekOffset]);

  const plan = (action: typeof choice) => {
    analyticsService.track({ type: 'planning_next_week_empty_state_tapped', action });
    if (action === PlanningCycleChoice.NEW) {
      navigation.replace('SavedRecipeSelection', { source: 'planning_cycles', weekOffset, recipeToAdd });
    } else {
      navigation.replace('NewPlanLoading', { copyLastPlan: true, weekOffset, recipeToAdd });
    }
  };

  return (
    <SlideIn from="right" style={styles.column}>
      <Image source={planningCycleDishImage} accessible={false} style={styles.picture} />
      <HighlightedTitle text="planning.planning-cycles.title" />
      <DSTextBlock size="M" isCentered body={t('planning.planning-cycles.body')} />
      <DSButton
        variant="primary"
        size="xl"
        text={t(`planning.planning-cycles.buttons.${choice}`)}
        onPress={() => plan(choice)}
      />
      {hasPreviousPlan ? (
        <DSButton
          variant="quaternary"
          size="xl"
          hasBackground={false}
          text={t('planning.planning-cycles.buttons.scratch')}
          onPress={() => plan(PlanningCycleChoice.NEW)}
        />
      ) : null}
    </SlideIn>
  );
}

const styles = StyleSheet.create({
  column: { flexGrow: 1, gap: DSGrid[20], justifyContent: 'center' },
  picture: { alignSelf: 'center', height: 150, width: 150 },
});
