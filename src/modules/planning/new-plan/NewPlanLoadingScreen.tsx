import { useFocusEffect } from '@react-navigation/native';
import kivLogoGradientImage from 'assets/images/backgrounds/kiv-logo-gradient.webp';
import { DSGrid, DSRotatingLoader, DSScreen, DSTextBlock } from 'design-system';
import { useCallback, useEffect, useRef, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { analyticsService } from '~/analytics/classic/analytics-service';
import type { Plan } from '~/services/planning/types';
import { useMessage } from '~/shared/messages/use-message';
import { usePlanning } from '~/shared/planning/use-planning';
import '~/translations/en/planning';
import { t } from '~/translations/i18n';
import { useAppNavigation, useAppRoute } from '~/utils/navigation';
import { getPlanStartDate } from '~/utils/weeks';

import { PlanLoadingErrorScreen } from './PlanLoadingErrorScreen';
import { SlidingText } from './SlidingText';

/** The screen stays open for this long after the plan is ready, so that members can read it. */
const SHOWN_FOR_MS = 1500;

/** Creates the plan for a week, then opens it. */
export function NewPlanLoadingScreen() {
  const { hasFailed, generate } = useNewPlan();
  if (hasFailed) return <PlanLoadingErrorScreen handleRetryPress={generate} />;
  return (
    <DSScreen backgroundColor="surfaceQuinary" horizontalPadding={false} scrollDisabled>
      <Image source={kivLogoGradientImage} accessible={false} resizeMode="cover" style={styles.background} />
      <View style={styles.middle}>
        <View style={styles.loader}>
          <DSRotatingLoader size="xxxl" duration={1500} />
        </View>
        <DSTextBlock size="L" isCentered title={t('planning.planning-cycle.loading.title')} />
        <SlidingText text={t('planning.planning-cycle.loading.body')} />
      </View>
    </DSScreen>
  );
}

function useNewPlan() {
  const navigation = useAppNavigation();
  const { copyLastPlan, weekOffset, recipeToAdd } = useAppRoute<'NewPlanLoading'>().params ?? {};
  const { showToast } = useMessage();
  const { generateNewPlan } = usePlanning();
  const [plan, setPlan] = useState<Plan>();
  const [hasFailed, setHasFailed] = useState(false);

  const generate = useCallback(async () => {
    setHasFailed(false);
    const startDate = getPlanStartDate(weekOffset);
    const { data } = await generateNewPlan({ pre_populate: false, copyLastPlan, startDate });
    if (!data) return setHasFailed(true);
    setPlan(data);
    data.planned_recipes.forEach(({ category, recipe_id }, recipe_count) =>
      analyticsService.track({
        type: 'planning_recipe_added',
        plan_category: category,
        source: 'planning_cycles',
        recipe_id,
        weekOffset: 1,
        recipe_count,
        planStartDate: startDate,
        isCopiedFromPreviousPlan: copyLastPlan,
      }),
    );
  }, [generateNewPlan, copyLastPlan, weekOffset]);

  const hasBegun = useRef(false);
  useEffect(() => {
    if (hasBegun.current) return;
    hasBegun.current = true;
    void generate();
  }, [generate]);

  useFocusEffect(
    useCallback(() => {
      if (!plan) return undefined;
      const timer = setTimeout(() => {
        navigation.replace('Plan', { source: 'planning_cycles', weekOffset, recipeToAdd });
        const body = t('planning.planning-cycle.loading.toast-success');
        showToast(body);
      }, SHOWN_FOR_MS);
      return () => clearTimeout(timer);
    }, [plan, navigation, weekOffset, recipeToAdd, showToast]),
  );

  return { hasFailed, generate: () => void generate() };
}

const styles = StyleSheet.create({
  background: { ...StyleSheet.absoluteFill, height: '100%', width: '100%' },
  loader: { alignItems: 'center', marginBottom: DSGrid[8] },
  middle: { flex: 1, gap: DSGrid[16], justifyContent: 'center' },
});
