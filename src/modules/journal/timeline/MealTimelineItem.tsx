import { useFocusEffect } from '@react-navigation/native';
import { DSColors, DSImage, FadeIn } from 'design-system';
import { FoodImagePlaceholder } from 'design-system/blocks/lists/FoodImagePlaceholder';
import { SwipeableRow, type SwipeableRowHandle } from 'design-system/blocks/lists/SwipeableRow';
import { FoodScoreTag } from 'design-system/blocks/scores/FoodScoreTag';
import { useCallback, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ServerMeal } from '~/services/journal/types';
import { getMealDisplayTime } from '~/shared/meal-logging/meal-display-time';
import { getMealName } from '~/shared/meal-logging/meal-titles';
import { useExistingMealScores } from '~/shared/meal-logging/use-existing-meal-scores';
import { useMealPhotoSource } from '~/shared/meal-logging/use-meal-photo-source';
import { setAddMealToFavouritesHintState } from '~/store/slices/journal';
import { useAppDispatch, useAppSelector } from '~/store/store';
import { CapitalizeString } from '~/utils/format-text';
import { getRoundedScore } from '~/utils/quantities';

import { MEAL_ACTIONS_WIDTH, MealActions } from './MealActions';
import { TimelineRow } from './TimelineRow';

interface Props {
  meal: ServerMeal;
  onPress: () => void;
}

const HINT_LASTS_MS = 3000;
const HEART_LASTS_MS = 2000;

/** Shows a logged meal. A swipe to the left reveals its actions. */
export function MealTimelineItem({ meal, onPress }: Props) {
  const dispatch = useAppDispatch();
  const photo = useMealPhotoSource(meal);
  const score = useExistingMealScores(meal)?.score;
  const row = useRef<SwipeableRowHandle>(null);
  const closeIn = (time: number) => setTimeout(() => row.current?.close(), time);

  // Rows can't close while the screen is hidden. So an open row is closed when the member comes back.
  useFocusEffect(useCallback(() => row.current?.close(), []));

  const isHinted = useAppSelector(({ journal: { addMealToFavouritesHintState: hint } }) =>
    Boolean(hint?.step === 'peekSwipeActions' && hint.mealId === meal.id),
  );
  useFocusEffect(
    useCallback(() => {
      if (!isHinted) return;
      row.current?.open();
      dispatch(setAddMealToFavouritesHintState(undefined));
      closeIn(HINT_LASTS_MS);
    }, [dispatch, isHinted]),
  );

  return (
    <SwipeableRow
      ref={row}
      itemId={meal.id}
      swipeContent={{
        width: MEAL_ACTIONS_WIDTH,
        view: (
          <MealActions
            meal={meal}
            score={score ?? undefined}
            onFavouriteChanged={() => closeIn(HEART_LASTS_MS)}
          />
        ),
      }}
    >
      <View style={styles.row}>
        <TimelineRow
          picture={
            photo ? (
              <DSImage source={photo} resizeMode="cover" style={styles.picture} />
            ) : (
              <FoodImagePlaceholder />
            )
          }
          badge="opens"
          title={getMealName(meal)}
          descriptors={[
            CapitalizeString(getMealDisplayTime(meal.start_at)),
            CapitalizeString(meal.meal_type),
          ]}
          right={
            typeof score === 'number' && score >= 0 ? (
              <FadeIn>
                <FoodScoreTag type="tiny" score={getRoundedScore(score)} />
              </FadeIn>
            ) : null
          }
          onPress={onPress}
        />
      </View>
    </SwipeableRow>
  );
}

const styles = StyleSheet.create({
  // Hides the actions behind the row.
  row: { backgroundColor: DSColors.surfacePrimary },
  picture: { height: '100%', width: '100%' },
});
