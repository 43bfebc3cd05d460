import {
  DSBorderRadius,
  DSButton,
  DSColors,
  DSGrid,
  DSIcon,
  DSRoundButton,
  DSSemiCircularScore,
  DSText,
  DSTextBlock,
  Touchable,
} from 'design-system';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { useGetMealsForDateQuery } from '~/services/journal/endpoints';
import { addDayToDayScores } from '~/services/journal/journal-thunks';
import { useGetUserProgramsQuery } from '~/services/programs/endpoints';
import { useDayScoreSeriesQuery } from '~/services/scoring/endpoints';
import { useFreshDiary } from '~/shared/diary/use-fresh-diary';
import { selectFirstName } from '~/store/slices/auth-selectors';
import { selectDayScoreByDate } from '~/store/slices/journal';
import { selectProgramStatus } from '~/store/slices/program';
import { useAppDispatch, useAppSelector } from '~/store/store';
import '~/translations/en/companion';
import { t } from '~/translations/i18n';
import { getLocalDateFromDate } from '~/utils/dates';
import { useToday } from '~/utils/use-today';

import { useCompanionComponent } from '../list/component-context';
import { getDayScoreBody, getDayScoreTitle } from './day-score-texts';
import { useNavigateToLogging } from './use-navigate-to-logging';
import { useOpenTodaysDiary } from './use-open-todays-diary';

/**
 * Greets the member, and shows today's score and the number of meals. Opens the diary, or starts a new meal.
 */
export function CompanionDayScore() {
  const openTodaysDiary = useOpenTodaysDiary();
  const { handleCompanionComponentTapped } = useCompanionComponent();
  const logMeal = useNavigateToLogging('companion');
  const today = useToday();
  useFreshDiary(today);
  const mealCount = useGetMealsForDateQuery(today).currentData?.length;
  const score = useTodaysScore(today);
  const firstName = useAppSelector(selectFirstName) ?? '';
  const isInProgram = useIsInProgram();

  const title = getDayScoreTitle(firstName);
  const subtitle =
    mealCount === undefined
      ? undefined
      : t('companion.day-score.subtitle-meals-logged', { count: mealCount });
  const openDiary = () => {
    handleCompanionComponentTapped('CTA');
    openTodaysDiary();
  };
  const startLogging = () => {
    handleCompanionComponentTapped('CTA');
    logMeal();
  };

  if (isInProgram) {
    return (
      <View style={styles.row}>
        <DSSemiCircularScore size="XS" score={score} />
        <View style={styles.texts}>
          <DSText typography="p1Regular" accessibilityRole="header">
            {title}
          </DSText>
          {subtitle ? <DSText typography="p3Light">{subtitle}</DSText> : null}
        </View>
        <DSRoundButton
          variant="quaternary"
          size="m"
          iconName="ArrowRightSmallCentreAligned"
          accessibilityLabel={t('companion.day-score.diary-label')}
          onPress={openDiary}
        />
      </View>
    );
  }
  return (
    <View style={styles.card}>
      <DSTextBlock size="L" title={title} body={getDayScoreBody(mealCount, score)} />
      <View style={styles.gauge}>
        <DSSemiCircularScore score={score} label={t('companion.day-score.score-label')} />
        {mealCount === 0 ? (
          <View>
            <DSButton
              variant="primary"
              size="l"
              shouldFitContainer={false}
              iconName="Plus"
              iconPosition="left"
              text={t('companion.day-score.log-cta')}
              onPress={startLogging}
            />
          </View>
        ) : (
          <Touchable accessibilityRole="button" onPress={openDiary} style={styles.pill}>
            <DSText typography="p3Regular">{subtitle ?? t('companion.day-score.diary-label')}</DSText>
            <DSIcon name="ArrowRightSmallCentreAligned" size="xs" color="textPrimary" />
          </Touchable>
        )}
      </View>
    </View>
  );
}

/**
 * Whether the member is in a programme. After a login, the store doesn't know this yet when the card is first
 * rendered, so the service is asked, too.
 */
function useIsInProgram(): boolean {
  const forUsername = useAppSelector((state) => state.auth.emulateUser);
  const { data: programs } = useGetUserProgramsQuery({ forUsername });
  const isOpen = useAppSelector(selectProgramStatus) === 'IN_PROGRESS';
  return isOpen || (programs?.some(({ status }) => status === 'IN_PROGRESS') ?? false);
}

/** Returns today's score as a whole number, or `undefined` if it isn't known. */
function useTodaysScore(today: Date): number | undefined {
  const dispatch = useAppDispatch();
  useEffect(() => {
    void dispatch(addDayToDayScores({ date: today, fetchScores: false }));
  }, [dispatch, today]);

  const day = getLocalDateFromDate(today);
  useDayScoreSeriesQuery({ startDate: day, endDate: day }, { selectFromResult: () => ({}) });
  const score = useAppSelector((state) => selectDayScoreByDate(state, today));
  return score === undefined ? undefined : Math.round(score);
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: DSGrid[16] },
  texts: { flex: 1, gap: DSGrid[4] },
  card: { gap: DSGrid[24] },
  gauge: { alignItems: 'center', gap: DSGrid[12] },
  pill: {
    alignItems: 'center',
    borderColor: DSColors.surfaceQuaternary,
    borderRadius: DSBorderRadius.full,
    borderWidth: 1,
    flexDirection: 'row',
    gap: DSGrid[8],
    paddingHorizontal: DSGrid[16],
    paddingVertical: DSGrid[8],
  },
});
