import type { FreemiumEvent } from '~/analytics/freemium/app-events';

interface HomePage {
  plantCount: number;
  mealsToday: number;
  initialAvatarState: string;
}

export const createHomePageViewedEvent = (page: HomePage): FreemiumEvent => ({
  event_name: 'Homepage_Viewed',
  plant_count: page.plantCount,
  meals_today: page.mealsToday,
  initial_avatar_state: page.initialAvatarState,
});

interface AvatarStateChange {
  beforeAvatarState: string;
  afterAvatarState: string;
}

export const createHomePageAvatarStateChangeViewedEvent = (change: AvatarStateChange): FreemiumEvent => ({
  event_name: 'Homepage_Avatar_State_Change_Viewed',
  before_avatar_state: change.beforeAvatarState,
  after_avatar_state: change.afterAvatarState,
});

const tapped = (tap_location: string): FreemiumEvent => ({ event_name: 'Homepage_Tapped', tap_location });

export const homePagePlantCountTappedEvent = tapped('Plant count');
export const homePageMealsTodayTappedEvent = tapped('Meals today');
export const homePageAvocadosTappedEvent = tapped('Avocados');
export const homePageLevelsTappedEvent = tapped('Levels');
export const homePageBeansTappedEvent = tapped('Beans');
export const homePageStreakTappedEvent = tapped('Streak');
export const homePagePlusTappedEvent = tapped('Plus');
export const homePageAvatarTappedEvent = tapped('Avatar');

const componentViewed = (component_name: string): FreemiumEvent => ({
  event_name: 'Homepage_Component_Viewed',
  component_name,
});

export const homePageReadinessScoreComponentViewedEvent = componentViewed('Readiness Score');
export const homePageLevelUpComponentViewedEvent = componentViewed('Level up');
export const homePageLearningBannerViewedEvent = componentViewed('Learning banner');
export const homePageGreetingBannerViewedEvent = componentViewed('Greeting banner');
