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

/**
 * Minimum width of the window, divided by the font scale, at which the label of the score fits beside the
 * title.
 */
const WIDTH_FOR_SCORE_NAME = 360;

interface Props {
  source?: string;
  scrollY: ScrollOffset;
  /**
   * Scroll position from which the header shows the score and the shopping list. Further up, they are visible
   * on the screen itself.
   */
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
        // After the introduction, this also closes the screen from which planning was opened.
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
