import { startOfDay, subDays } from 'date-fns';
import { DSColors, DSGrid, DSRotatingLoader, DSScreen, DSScreenColumn, DSText } from 'design-system';
import { useEffect, useMemo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTrackFreemiumAppScreenView } from '~/analytics/freemium/use-track-screen-view';
import { sentryService } from '~/platform/crash-reports/sentry-service';
import { useReadinessScoreQuery } from '~/services/scoring/endpoints';
import { LumoInputs, RiveModelNames, STATE_MACHINE } from '~/shared/animation/names';
import { RiveAnimation, type RiveAnimationHandle } from '~/shared/animation/RiveAnimation';
import { MealHistoryList } from '~/shared/food/MealHistoryList';
import { LateNotice } from '~/shared/lists/LateNotice';
import { Loaded } from '~/shared/lists/Loaded';
import { createReadinessScreenViewedEvent } from '~/shared/readiness/readiness-events';
import { ImproveAverageScoreChart } from '~/shared/scores/ImproveAverageScoreChart';
import '~/translations/en/recharge-score';
import { t } from '~/translations/i18n';
import { ReadinessScoreScreens, useAppRoute } from '~/utils/navigation';
import { useToday } from '~/utils/use-today';

import { OutlookCard } from './OutlookCard';
import { ReadinessDriversList } from './ReadinessDriversList';
import { HealthDataList, useYesterdaysActivity } from './YesterdaysActivity';

const writeMoment = (date: Date) => date.toISOString().replace('.000Z', '+00:00');

/** Shows how well yesterday's food prepares the member for today, and why. */
export function ReadinessScoreScreen() {
  const { top } = useSafeAreaInsets();
  const { origin } = useAppRoute<'ReadinessScore'>().params ?? {};
  const today = useToday();
  // After midnight, `query.data` would still be the score of the day before: read `currentData` instead.
  const query = useReadinessScoreQuery({
    startDate: writeMoment(startOfDay(subDays(today, 1))),
    endDate: writeMoment(today),
  });
  const { currentData: data, isFetching, error } = query;
  const isLoading = isFetching && !data;
  const score = data?.score ?? undefined;

  const activity = useYesterdaysActivity(score !== undefined);

  const view = useMemo(
    () =>
      createReadinessScreenViewedEvent({
        entryPoint: origin,
        readinessScore: score,
        numberOfMeals: data?.meals.length,
        totalCalories: data?.macros?.calories,
      }),
    [origin, score, data],
  );
  useTrackFreemiumAppScreenView(ReadinessScoreScreens.ReadinessScore, view, isLoading);

  useEffect(() => {
    if (!error) return;
    sentryService.captureException({
      title: 'Readiness Score fetch error',
      message: 'Failed to fetch readiness score',
      cause: error,
    });
  }, [error]);

  if (isLoading) {
    return (
      <View style={styles.loader}>
        <DSRotatingLoader />
        <LateNotice onTryAgain={query.refetch} />
      </View>
    );
  }
  const title = score === undefined ? 'title-no-score' : 'title';
  return (
    <DSScreen backgroundColor="surfaceSecondary" horizontalPadding={false}>
      <View style={[styles.head, { paddingTop: top + DSGrid[16] }]}>
        <View style={[DSScreenColumn, styles.column]}>
          <ImproveAverageScoreChart
            score={score}
            isScoreLoading={isLoading}
            scoreTitle={data && t(`recharge-score-screen.recharge-score.${title}`)}
          />
          {score ? <OutlookCard key={`${today.getTime()} ${data?.meals.length}`} score={score} /> : null}
        </View>
      </View>
      <View style={[DSScreenColumn, styles.column, styles.body]}>
        <Loaded query={query} failure={{ title: t('recharge-score-screen.error') }}>
          {({ drivers, meals, macros }) =>
            score === undefined ? (
              <WithoutScore />
            ) : (
              <>
                <ReadinessDriversList drivers={drivers} />
                <MealHistoryList
                  title={t('recharge-score-screen.meal-history.title')}
                  meals={meals}
                  macros={macros}
                />
                <HealthDataList {...activity} />
              </>
            )
          }
        </Loaded>
      </View>
    </DSScreen>
  );
}

/** Shown if there is no score: a text, and the character scratching its head. */
function WithoutScore() {
  const character = useRef<RiveAnimationHandle>(null);
  return (
    <View>
      <DSText typography="p1Light" textAlign="center" isMarkdownEnabled>
        {t('recharge-score-screen.no-score')}
      </DSText>
      <RiveAnimation
        ref={character}
        modelName={RiveModelNames.Lumo}
        style={styles.character}
        onPlay={() => character.current?.fireState(STATE_MACHINE, LumoInputs.StartHeadScratch)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  body: { gap: DSGrid[32], paddingVertical: DSGrid[24] },
  // Parts of the animation reach far beyond the picture. Without `overflow`, the screen would scroll to show
  // them.
  character: { aspectRatio: 1, overflow: 'hidden', pointerEvents: 'none', width: '100%' },
  column: { gap: DSGrid[24], paddingHorizontal: DSGrid[16] },
  head: {
    backgroundColor: DSColors.surfacePrimary,
    borderBottomLeftRadius: DSGrid[32],
    borderBottomRightRadius: DSGrid[32],
    paddingBottom: DSGrid[24],
  },
  loader: {
    alignItems: 'center',
    backgroundColor: DSColors.surfaceSecondary,
    flex: 1,
    justifyContent: 'center',
  },
});
