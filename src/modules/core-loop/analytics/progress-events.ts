import type { FreemiumEvent } from '~/analytics/freemium/app-events';

export const createPlantCounterPageViewedEvent = ({ plantCount }: { plantCount: number }): FreemiumEvent => ({
  event_name: 'Plant_Counter_Page_Viewed',
  plant_count: plantCount,
});

export const createPlantCounterPagePlantTappedEvent = (plant_count: number): FreemiumEvent => ({
  event_name: 'Plant_Counter_Page_Tapped',
  tap_location: 'Plant',
  plant_count,
});

interface LevelUp {
  purchasableLevel?: number;
  /** Beans that the level cost. */
  levelPrice?: number;
  /** The member's beans after the purchase. */
  restBalance?: number;
}

export const createLevelUpCompletedEvent = (levelUp: LevelUp): FreemiumEvent => ({
  event_name: 'Level_Up_Completed',
  purchasable_level: levelUp.purchasableLevel,
  level_price: levelUp.levelPrice,
  rest_balance: levelUp.restBalance,
});
