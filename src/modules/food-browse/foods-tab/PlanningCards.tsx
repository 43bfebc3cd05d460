import { skipToken } from '@reduxjs/toolkit/query';
import { nextMonday } from 'date-fns';
import {
  DSBorderRadius,
  DSButton,
  DSColors,
  DSGrid,
  DSIcon,
  DSSemiCircularScore,
  DSText,
  DSTextBlock,
  Touchable,
} from 'design-system';
import { Image, StyleSheet, View } from 'react-native';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { useGetMealScoreQuery, useGetPlanByStartDateQuery } from '~/services/planning/endpoints';
import { planningAnnouncementEntryPointImage } from '~/shared/planning/planning-images';
import '~/translations/en/foods';
import { t } from '~/translations/i18n';
import { getLocalDateFromDate } from '~/utils/dates';
import { useAppNavigation } from '~/utils/navigation';
import { getRoundedScore } from '~/utils/quantities';

export function PlanningEntryPointAnnouncement() {
  const navigation = useAppNavigation();
  return (
    <Touchable
      accessibilityRole="button"
      onPress={() => {
        analyticsService.track({ type: 'planning_selected', source: 'foods-tab' });
        navigation.push('PlanLanding', { source: 'foods-tab' });
      }}
      style={styles.card}
    >
      <Image source={planningAnnouncementEntryPointImage} resizeMode="contain" style={styles.picture} />
      <DSTextBlock
        size="L"
        isCentered
        title={t('foods.planning-announcement.title')}
        body={t('foods.planning-announcement.body')}
      />
      <View style={styles.button}>
        <DSButton
          accessible={false}
          size="l"
          variant="secondary"
          text={t('foods.planning-announcement.cta')}
        />
      </View>
    </Touchable>
  );
}

/** Shows the score and the number of recipes of next week's plan. */
export function PlanningNextPlanCard({ today }: { today: Date }) {
  const navigation = useAppNavigation();
  const startDate = getLocalDateFromDate(nextMonday(today));
  const { currentData: plan } = useGetPlanByStartDateQuery({ startDate });
  const { currentData: score } = useGetMealScoreQuery(plan ? { planId: plan.id } : skipToken);
  const number = plan === null ? 0 : plan?.planned_recipes.length;
  return (
    <Touchable
      accessibilityRole="button"
      onPress={() => {
        analyticsService.track({ type: 'planning_next_week_entrypoint_card_tapped' });
        navigation.navigate('Plan', { source: 'food', weekOffset: 1 });
      }}
      style={[styles.card, styles.nextPlan]}
    >
      {/* A plan without recipes has no score. */}
      <DSSemiCircularScore size="S" score={score?.score == null ? null : getRoundedScore(score.score)} />
      <View style={styles.texts}>
        <DSText typography="p2Regular">{t('foods.next-plan.title')}</DSText>
        {number === undefined ? null : (
          <DSText typography="p3Light">
            {t(number === 1 ? 'foods.next-plan.body-singular' : 'foods.next-plan.body-plural', { number })}
          </DSText>
        )}
      </View>
      <DSIcon name="ArrowRightSmallCentreAligned" size="s" />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { pointerEvents: 'none' },
  card: {
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius[16],
    gap: DSGrid[16],
    marginHorizontal: DSGrid[16],
    marginTop: DSGrid[16],
    padding: DSGrid[16],
  },
  nextPlan: { alignItems: 'center', flexDirection: 'row' },
  picture: { height: 82, width: '100%' },
  texts: { flex: 1 },
});
