import { useFocusEffect } from '@react-navigation/native';
import { skipToken } from '@reduxjs/toolkit/query';
import { startOfDay } from 'date-fns';
import {
  DSBorderRadius,
  DSColors,
  DSDivider,
  DSGrid,
  DSIcon,
  DSText,
  FadeIn,
  Touchable,
} from 'design-system';
import type { IconName } from 'design-system/blocks/icon/DSIcon';
import { FoodScoreIndicator } from 'design-system/blocks/scores/FoodScoreIndicator';
import { SpringAnimationConfig } from 'design-system/motion/spring-animation-config';
import { Fragment, useCallback, useState } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';

import { analyticsService } from '~/analytics/classic/analytics-service';
import type { MealWithScore } from '~/services/journal/types';
import { useGetMealsQuery } from '~/services/monolith/diet-assessment';
import { Loaded, type Query } from '~/shared/lists/Loaded';
import { selectMetabolicResultsDate, selectStudyStartDate } from '~/store/slices/auth-selectors';
import { useAppSelector } from '~/store/store';
import '~/translations/en/diet-assessment';
import { t } from '~/translations/i18n';

import { MealRow } from './MealRow';

const lists = {
  Breakfast: { bucket: 'breakfasts', emptyText: 'diet-assessment.empty-state-breakfast' },
  Lunch: { bucket: 'lunches', emptyText: 'diet-assessment.empty-state-lunch' },
  Dinner: { bucket: 'dinners', emptyText: 'diet-assessment.empty-state-dinner' },
  Snack: { bucket: 'snacks', emptyText: 'diet-assessment.empty-state-snack' },
} as const;

type ListedType = keyof typeof lists;

const noMeals: MealWithScore[] = [];
const FIRST_ROWS = 4;
const MORE_ROWS = 2;

/** Shows the member's meals of one type, with their scores. Buttons show more meals or fewer. */
export function MealList({ type }: { type: ListedType }) {
  const { bucket, emptyText } = lists[type];
  const query = useLoggedMeals(type);
  const meals = query.currentData;
  const averageScore = meals && averageOf(meals);
  const [steps, setSteps] = useState(0);
  const count = meals?.length ?? 0;
  const shown = Math.min(FIRST_ROWS + steps * MORE_ROWS, count);

  const change = (event: 'more' | 'less') => () => {
    setSteps(Math.ceil((shown - FIRST_ROWS) / MORE_ROWS) + (event === 'more' ? 1 : -1));
    analyticsService.track({ type: `diet_assessment_view_${event}`, list: bucket });
    LayoutAnimation.configureNext({ duration: 500, ...SpringAnimationConfig });
  };
  return (
    <View style={styles.panel}>
      <View style={styles.header}>
        <View style={styles.titles}>
          <DSText typography="lotaH6Regular" accessibilityRole="header">
            {t(`diet-assessment.${bucket}.title`)}
          </DSText>
          {meals ? (
            <DSText typography="p3Light" color="textTertiary">
              {count === 1
                ? t('diet-assessment.one-meal-description')
                : t('diet-assessment.meals-description', { count })}
            </DSText>
          ) : null}
        </View>
        {averageScore === undefined ? null : (
          <View style={styles.average}>
            <DSText typography="p4Light" color="textTertiary">
              {t('diet-assessment.average-score')}
            </DSText>
            <FoodScoreIndicator size="medium" score={averageScore} />
          </View>
        )}
      </View>
      <DSDivider />
      <Loaded
        query={query}
        isPart
        failure={{ title: t('diet-assessment.error') }}
        placeholder={<Note text={t('diet-assessment.loading')} />}
      >
        {(all) => (
          <>
            {all.slice(0, shown).map((meal) => (
              <Fragment key={meal.id}>
                <FadeIn>
                  <MealRow meal={meal} />
                </FadeIn>
                <DSDivider />
              </Fragment>
            ))}
            {count === 0 ? <Note text={t(emptyText)} /> : null}
            <View style={styles.footer}>
              {shown > FIRST_ROWS ? (
                <FooterButton
                  text={t('diet-assessment.view-less')}
                  iconName="ArrowUpSmallCentreAligned"
                  onPress={change('less')}
                />
              ) : null}
              {shown < count ? (
                <FooterButton
                  text={t('diet-assessment.view-more')}
                  iconName="ArrowDownSmallCentreAligned"
                  onPress={change('more')}
                />
              ) : null}
            </View>
          </>
        )}
      </Loaded>
    </View>
  );
}

/**
 * Loads the meals between the test day and the day of the results. Reloads them when the member returns to
 * the screen.
 */
function useLoggedMeals(type: ListedType): Query<readonly MealWithScore[]> {
  const from = useAppSelector(selectStudyStartDate);
  const to = useAppSelector(selectMetabolicResultsDate);
  const isKnown = from && to;
  const query = useGetMealsQuery(
    isKnown ? { type, from: startOfDay(from).toISOString(), to: startOfDay(to).toISOString() } : skipToken,
  );
  const { refetch } = query;
  useFocusEffect(
    useCallback(() => {
      if (isKnown) void refetch();
    }, [isKnown, refetch]),
  );
  return isKnown ? query : { ...query, currentData: noMeals };
}

/** Average of the meals that have a score. */
function averageOf(meals: readonly MealWithScore[]): number | undefined {
  const scores = meals.flatMap(({ score }) => score ?? []);
  return scores.length > 0 ? scores.reduce((sum, score) => sum + score, 0) / scores.length : undefined;
}

const Note = ({ text }: { text: string }) => (
  <DSText typography="p3Regular" textAlign="center" style={styles.note}>
    {text}
  </DSText>
);

interface ButtonProps {
  text: string;
  iconName: IconName;
  onPress: () => void;
}

const FooterButton = ({ text, iconName, onPress }: ButtonProps) => (
  <Touchable accessibilityRole="button" onPress={onPress} style={styles.footerButton}>
    <DSText typography="p3Regular">{text}</DSText>
    <DSIcon name={iconName} size="m" />
  </Touchable>
);

const styles = StyleSheet.create({
  panel: {
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius[16],
    overflow: 'hidden',
    paddingTop: DSGrid[8],
  },
  header: { flexDirection: 'row', gap: DSGrid[8], justifyContent: 'space-between', padding: DSGrid[24] },
  titles: { flexShrink: 1 },
  average: { alignItems: 'center', alignSelf: 'flex-start', flexDirection: 'row', gap: DSGrid[8] },
  footer: { flexDirection: 'row' },
  note: { paddingVertical: DSGrid[24] },
  footerButton: {
    alignItems: 'center',
    flex: 1,
    flexDirection: 'row',
    gap: DSGrid[4],
    justifyContent: 'center',
    paddingVertical: DSGrid[16],
  },
});
