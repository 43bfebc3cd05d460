import { DSColors, DSGrid, DSRow, DSScreenColumn } from 'design-system';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { PhotoSource } from '~/shared/photo-sources/use-photo-source';

import { MealCard } from '../meal-card/MealCard';
import { RewardCard } from '../reward-card/RewardCard';
import { BreakdownCharacter } from './BreakdownCharacter';
import { CardPlace } from './CardPlace';
import { CurrencyCounter } from './CurrencyCounter';
import { EdgeGlow } from './EdgeGlow';
import { EndFooter } from './EndFooter';
import { getFullRewards, MealBreakdownCardTypes } from './get-full-rewards';
import type { ShownReward } from './use-meal-reward';

interface Props {
  reward: ShownReward;
  mealScore?: number;
  mealImageSource?: PhotoSource;
  onContinue: () => void;
}

/** Shows the rewards card by card, and adds up the beans. A card appears when the one before has finished. */
export function MealBreakdownFragment({ reward, mealScore, mealImageSource, onContinue }: Props) {
  const { mealScoreBonus = 0, mindfulEatingBonus = 0 } = reward;
  const [finishedCards, setFinishedCards] = useState(0);
  const [glows, setGlows] = useState(0);

  // Created only once, so that re-renders don't change the cards while they appear.
  const [cards] = useState(() =>
    getFullRewards({
      mealRewardsBreakdown: reward.breakdown ?? [],
      mealImageSource,
      mealScore,
      onAnimationComplete: () => setFinishedCards((count) => count + 1),
    }),
  );
  const shownCards = cards.slice(0, finishedCards + 1);
  const isRunning = finishedCards < cards.length;

  const rewardCards = shownCards.filter((card) => card.type === MealBreakdownCardTypes.BONUS);
  const totalCurrency = rewardCards.reduce(
    (sum, { currency, cardProps }) => (cardProps.isLocked ? sum : sum + currency),
    mealScoreBonus + mindfulEatingBonus,
  );
  const best = rewardCards.find(({ characterAnimation }) => characterAnimation);

  return (
    <View style={styles.fragment}>
      <View style={styles.column}>
        <DSRow style={styles.header}>
          <BreakdownCharacter animation={best?.characterAnimation} />
          <CurrencyCounter totalCurrency={totalCurrency} />
        </DSRow>
        <ScrollView
          scrollEnabled={!isRunning}
          showsVerticalScrollIndicator={false}
          style={isRunning ? undefined : styles.mask}
          contentContainerStyle={[styles.list, isRunning && styles.roomBesideCards]}
        >
          {shownCards
            .map((card, number) => (
              <CardPlace key={card.id} number={number}>
                {card.type === MealBreakdownCardTypes.MEAL ? (
                  <MealCard {...card.cardProps} />
                ) : (
                  <RewardCard {...card.cardProps} playEdgeAnimation={() => setGlows((count) => count + 1)} />
                )}
              </CardPlace>
            ))
            .reverse()}
        </ScrollView>
        {isRunning ? null : <EndFooter onPressContinue={onContinue} />}
      </View>
      {glows > 0 ? <EdgeGlow key={glows} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { ...DSScreenColumn, flex: 1, gap: DSGrid[16], paddingTop: DSGrid[72] },
  fragment: { backgroundColor: DSColors.surfaceSecondary, flex: 1 },
  header: {
    alignItems: 'center',
    height: 34,
    justifyContent: 'space-between',
    marginHorizontal: DSGrid[16],
  },
  // Room for the footer below, and for cards that come in from above.
  list: { paddingBottom: 140, paddingTop: DSGrid[16] },
  // Gives scrolled cards rounded corners at the top. Until the last card has finished, this would cut off the
  // animations beside the cards.
  mask: { borderTopLeftRadius: 16, borderTopRightRadius: 16, marginHorizontal: DSGrid[16] },
  roomBesideCards: { paddingHorizontal: DSGrid[16] },
});
