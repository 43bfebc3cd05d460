import type {
  ProgramChallengeEntity,
  ProgramChallengeEntityFactor,
  ProgramChallengeType,
} from '~/domain/programs/program-types';
import { useAppModal } from '~/shared/app-modal/AppModalProvider';
import type { AppModalRequest } from '~/shared/app-modal/modal-requests';
import type { EdiblesSearchParams } from '~/shared/search-stack/use-navigate-to-edibles-search';
import { useAppNavigation } from '~/utils/navigation';

type NavigationAction =
  { type: 'navigate'; params: EdiblesSearchParams } | { type: 'openModal'; modal: AppModalRequest };

type Filters = NonNullable<NonNullable<EdiblesSearchParams['searchRequest']>['filters']>;

const search = (filters: Partial<Filters> = {}): NavigationAction => ({
  type: 'navigate',
  params: {
    searchRequest: { filters: { mealTypes: [], category: 'food', nutrition: [], foodLists: [], ...filters } },
    analytics: { source: 'program' },
  },
});

type Row = { [Factor in ProgramChallengeEntityFactor]?: NavigationAction } & { default: NavigationAction };

const foodsByFactor = {
  GUT_BOOSTER: search({ nutrition: ['GUT_BOOSTERS'] }),
  FERMENTED: search({ nutrition: ['FERMENTED'] }),
  KIV_ESSENTIALS_CURATED_LIST: search({ foodLists: ['KIV_ESSENTIALS'] }),
  KIV_MEAL_BOOSTERS_CURATED_LIST: search({ foodLists: ['KIV_MEAL_BOOSTERS'] }),
};
const plantRecipes = search({ category: 'recipe', nutrition: ['PLANT_POWERED'] });

const logChallengeNavigationMap: Record<ProgramChallengeEntity, Row> = {
  MEAL: {
    ...foodsByFactor,
    default: {
      type: 'openModal',
      modal: { type: 'START_LOGGING_MEAL_TYPE_PICKER', modalContent: { entryPoint: 'program' } },
    },
  },
  RECIPE: { PLANT: plantRecipes, SCORE: plantRecipes, default: search({ category: 'recipe' }) },
  FOOD: { ...foodsByFactor, default: search({ nutrition: ['HIGH_FIBRE'] }) },
};

/** Returns how to open the place where the member finds what a challenge asks for. */
export function getNavigationAction(
  entity?: ProgramChallengeEntity,
  entityFactor?: ProgramChallengeEntityFactor,
): NavigationAction | undefined {
  const row = entity && logChallengeNavigationMap[entity];
  return (entityFactor && row?.[entityFactor]) ?? row?.default;
}

interface Challenge {
  challengeType?: ProgramChallengeType;
  entity?: ProgramChallengeEntity;
  entityFactor?: ProgramChallengeEntityFactor;
}

/** Returns a function that opens the place where the challenge is done. */
export function useChallengeAction({ challengeType, entity, entityFactor }: Challenge) {
  const navigation = useAppNavigation();
  const { openModal } = useAppModal();
  return function navigateToChallengeAction() {
    if (challengeType === 'SCAN') return navigation.navigate('SearchStack', { screen: 'BarcodeScanScreen' });
    const action = getNavigationAction(entity, entityFactor);
    if (action?.type === 'navigate') navigation.navigate('EdiblesSearch', action.params);
    else if (action && challengeType === 'LOG') openModal(action.modal);
  };
}
