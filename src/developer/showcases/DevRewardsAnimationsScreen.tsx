import {
  DSColumn,
  DSDefaultScreenHorizontalPadding,
  DSGrid,
  DSScreen,
  DSScreenColumn,
  DSSegmentedSwitch,
  DSTabs,
  DSText,
  DSTopNavigation,
} from 'design-system';
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { MealRewardCategory } from '~/domain/meal/meal-reward';
import { CalloutCard } from '~/modules/core-loop/rewards/callout/CalloutCard';
import { MealCard } from '~/modules/core-loop/rewards/meal-card/MealCard';
import { RewardCard } from '~/modules/core-loop/rewards/reward-card/RewardCard';
import { useAppNavigation } from '~/utils/navigation';

import { SAMPLE_MEAL_PICTURE } from '../sample-meal-picture';

const { FIBRE, UNIQUE_PLANT_COUNT, HIGH_QUALITY_FAT } = MealRewardCategory;
const categories = [FIBRE, UNIQUE_PLANT_COUNT, HIGH_QUALITY_FAT];
const scores = [0, 20, 40, 60, 80, 90, 100];

/** Shows the cards that members see after they have logged a meal. */
export function DevRewardsAnimationsScreen() {
  const navigation = useAppNavigation();
  const [category, setCategory] = useState<MealRewardCategory>(FIBRE);
  const [isLocked, setIsLocked] = useState(false);
  const [score, setScore] = useState(80);

  const tabs = {
    Example: (
      <>
        <Choice values={['loaded', 'loading']} />
        <CalloutCard />
      </>
    ),
    'Rewards Cards': (
      <>
        <Choice values={categories} value={category} onChange={setCategory} />
        <Choice
          values={['locked', 'unlocked']}
          value={isLocked ? 'locked' : 'unlocked'}
          onChange={(state) => setIsLocked(state === 'locked')}
        />
        {foodCounts.map((count, index) => (
          <RewardCard
            key={index}
            category={category}
            categoryAmount={5}
            isLocked={isLocked}
            unlocksAtLevel={10}
            rewardRating={4}
            foodItems={foodItems.slice(0, count)}
            onAnimationComplete={ignoreEnd}
          />
        ))}
      </>
    ),
    'Meal Card': (
      <>
        <Choice values={scores} value={score} onChange={setScore} />
        {/* The `key` restarts the animation when the score changes. */}
        <MealCard key={score} score={score} imageSource={picture} onAnimationComplete={ignoreEnd} />
      </>
    ),
    'Add another': <DSText typography="nantesD1Light">Add another</DSText>,
  } satisfies Record<string, ReactNode>;

  return (
    <DSScreen
      scrollDisabled
      horizontalPadding={false}
      backgroundColor="surfaceSecondary"
      stickyHeader={
        <DSTopNavigation colorVariant="transparent" title="Rewards animations" back={navigation.goBack} />
      }
    >
      <View style={styles.body}>
        <DSTabs
          tabs={Object.entries(tabs).map(([title, content]) => ({
            title,
            content: <DSColumn style={styles.content}>{content}</DSColumn>,
          }))}
        />
      </View>
    </DSScreen>
  );
}

interface ChoiceProps<Value> {
  values: readonly Value[];
  value?: Value;
  onChange?: (value: Value) => void;
}

const Choice = <Value extends string | number>({
  values,
  value = values[0]!,
  onChange,
}: ChoiceProps<Value>) => (
  <DSSegmentedSwitch
    elements={values.map((text) => ({ text: String(text) }))}
    initialIndex={values.indexOf(value)}
    onElementSelect={(index) => onChange?.(values[index]!)}
  />
);

const ignoreEnd = () => undefined;
const picture = { uri: SAMPLE_MEAL_PICTURE };

const foodItem = (number: number, imageUrl?: string) => ({
  id: String(number),
  name: `Food item ${number}`,
  imageUrl,
});
// The ids 3 to 8 occur twice, because responses can contain the same food twice.
const foodItems = [
  ...Array.from({ length: 8 }, (_, index) =>
    foodItem(index + 1, index < 2 ? SAMPLE_MEAL_PICTURE : undefined),
  ),
  ...Array.from({ length: 200 }, (_, index) => foodItem(index + 3, SAMPLE_MEAL_PICTURE)),
];
const foodCounts = [10, 21, 7, 5, 2, 15, 15, 200];

const styles = StyleSheet.create({
  body: { flex: 1 },
  content: {
    ...DSScreenColumn,
    gap: DSGrid[24],
    paddingHorizontal: DSDefaultScreenHorizontalPadding,
    paddingVertical: DSGrid[24],
  },
});
