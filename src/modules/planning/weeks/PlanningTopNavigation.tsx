import {
  DSColumn,
  DSFoodScore,
  DSGrid,
  DSRoundButton,
  DSRow,
  DSText,
  DSTopNavigation,
  Touchable,
} from 'design-system';
import { useFontScale } from 'design-system/base/font-scale';
import type { ScrollOffset } from 'design-system/blocks/screen/scroll-offset';
import type { ComponentProps } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';

import '~/translations/en/planning';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';
import { getRoundedScore } from '~/utils/quantities';

import { PlanningCycleSlider } from './PlanningCycleSlider';

/** Where the window is narrower, or letters are larger, the title needs the room of the score's name. */
const WIDTH_FOR_SCORE_NAME = 360;

interface Props {
  source?: string;
  scrollY: ScrollOffset;
  /** Where the score and the way to the shopping list have left the screen, and show here instead. */
  scrollYOffset?: number;
  planScore?: number;
  scrollToTop: () => void;
  weekOffset: number;
  hasReachedPreviousPlansEnd: boolean;
  hasReachedNextPlansEnd: boolean;
  onMove: ComponentProps<typeof PlanningCycleSlider>['onMove'];
}

export function PlanningTopNavigation({
  source,
  scrollY,
  scrollYOffset,
  planScore,
  scrollToTop,
  weekOffset,
  hasReachedPreviousPlansEnd,
  hasReachedNextPlansEnd,
  onMove,
}: Props) {
  const navigation = useAppNavigation();
  const { width } = useWindowDimensions();
  const hasRoomForName = width / useFontScale() >= WIDTH_FOR_SCORE_NAME;
  const settings = (
    <DSRoundButton
      variant="quaternary"
      size="m"
      iconName="Settings"
      accessibilityLabel={t('planning.plan.settings-accessibility-label')}
      onPress={() => navigation.push('PreferencesSettingsScreen')}
    />
  );
  const score = (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={`${t('planning.plan.plan-score')}: ${planScore === undefined ? '-' : getRoundedScore(planScore)}`}
      onPress={scrollToTop}
    >
      <DSRow style={styles.score}>
        {hasRoomForName ? (
          <DSText typography="p1Light" shouldVerticalAlignCenter>
            {t('planning.plan.plan-score')}
          </DSText>
        ) : null}
        <DSFoodScore score={planScore} hasBackground />
      </DSRow>
    </Touchable>
  );
  const shoppingList = (
    <DSRoundButton
      variant="quaternary"
      size="m"
      iconName="ListTick"
      accessibilityLabel={t('planning.plan.shopping-list.cta')}
      accessibilityHint={t('planning.plan.shopping-list.accessibility-hint')}
      onPress={() => navigation.push('ShoppingList', { weekOffset })}
    />
  );
  return (
    <DSColumn style={styles.header}>
      <DSTopNavigation
        colorVariant="grey"
        title={t('planning.plan.screen-title')}
        // Below a plan that was made in the onboarding lies the screen that planning was opened from.
        back={() => (source === 'onboarding' ? navigation.pop(2) : navigation.goBack())}
        scrollY={scrollY}
        scrollYOffset={scrollYOffset}
        rightItems={{
          defaultState: { items: [{ item: settings }] },
          scrolledState: scrollYOffset ? { items: [{ item: score }, { item: shoppingList }] } : undefined,
        }}
      />
      <PlanningCycleSlider
        weekOffset={weekOffset}
        isLeftButtonDisabled={hasReachedPreviousPlansEnd}
        isRightButtonDisabled={hasReachedNextPlansEnd}
        onMove={onMove}
      />
    </DSColumn>
  );
}

const styles = StyleSheet.create({
  header: { paddingBottom: DSGrid[12] },
  score: { alignItems: 'center', gap: DSGrid[8] },
});
