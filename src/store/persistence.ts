import type { RootState } from './root-reducer';
import { selectMealRewardsEarned, selectMindfulEatingStreak } from './slices/core-loop';
import { selectActiveTask } from './slices/program';

export type Fields = Record<string, unknown>;

/** One entry of the phone's storage, under "persist:" and its key. */
export interface PersistedEntry {
  key: string;
  version: number;
  /** The root keys it holds: whole, or only the fields named. */
  kept: { readonly [RootKey in keyof RootState]?: 'whole' | readonly (keyof RootState[RootKey])[] };
  /** By field: what each record there must hold, by a model. */
  records?: { readonly [Field: string]: object };
  /** The same for what a record may lack. */
  optional?: { readonly [Field: string]: object };
  /** It can be had again, or done without: a restart after an error begins without it. */
  isSpare?: true;
  /** Of two tabs the last to write keeps its own, whole: half of each would make no sense. */
  isOneThing?: true;
  /** Reads what the first screens read there, and raises where an older app kept it in another form. */
  tryOut?: (saved: RootState) => void;
  /** Mends what an app closed in the middle of something left behind; runs when the entry is restored. */
  settle?: (saved: Record<string, Fields>) => Record<string, Fields>;
}

interface SavedQuery {
  endpointName?: string;
  /** The last answer; it stays while a newer one is asked for, and when that fails. */
  data?: unknown;
}

/** Keeps the answers of a service client's cache that are wanted, and nothing of its requests. */
const settleServiceCache =
  (isWanted: (query: SavedQuery) => boolean = () => true) =>
  (saved: Record<string, Fields>): Record<string, Fields> =>
    Object.fromEntries(
      Object.entries(saved).map(([reducerPath, cache]) => {
        const queries = Object.entries((cache.queries ?? {}) as Record<string, SavedQuery | undefined>);
        const answered = queries.flatMap(([key, query]) =>
          query?.data !== undefined && isWanted(query)
            ? [[key, { ...query, status: 'fulfilled', error: undefined }]]
            : [],
        );
        return [reducerPath, { queries: Object.fromEntries(answered), provided: cache.provided }];
      }),
    );

/** The home screen shows it at once; all else is asked for when it is wanted. */
const isRewardsSummary = ({ endpointName }: SavedQuery) => endpointName === 'getRewardsSummary';

/**
 * A photo's recognition ends with the app, and no meal can be logged while one is said to run. So does the search for an
 * ingredient: the next one would begin with its foods.
 */
const endMealInConfirmation = ({ coreLoop }: Record<string, Fields>): Record<string, Fields> => ({
  coreLoop: { ...coreLoop, isMealLoading: false, foodSearchTerm: null },
});

/** Whatever change was on its way has ended with the app. */
const endProgramChange = ({ program }: Record<string, Fields>): Record<string, Fields> => ({
  program: { ...program, patchUserProgramIsFetching: false },
});

/** A message that was on its way may have arrived: the member sees that nobody knows, and can send it again. */
const endChatSending = ({ communityChat }: Record<string, Fields>): Record<string, Fields> => {
  const unsent = Object.entries((communityChat?.unsent ?? {}) as Record<string, object[]>);
  const ended = unsent.map(([id, messages]) => [id, messages.map((one) => ({ ...one, isSending: false }))]);
  return { communityChat: { ...communityChat, unsent: Object.fromEntries(ended) } };
};

const readSchedule = ({ content: { timelineSchedule: schedule } }: RootState) =>
  schedule && [schedule.byBlockDay, schedule.byKey].map(Object.keys);

/** All that outlives the app. A log-out removes every entry but that of the app slice. */
export const persistedEntries: readonly PersistedEntry[] = [
  { key: 'v2.7', version: 0, kept: { recipe: 'whole', favourites: 'whole', nps: 'whole' } },
  { key: 'app', version: -1, kept: { app: ['userExperience'] } },
  {
    key: 'auth',
    version: -1,
    kept: { auth: 'whole' },
    isSpare: true,
    tryOut: ({ auth }) => auth.user?.studies[0].study,
  },
  { key: 'trafficRouting', version: -1, kept: { trafficRouting: 'whole' } },
  { key: 'referral', version: -1, kept: { referral: ['referralBannerTappedAt'] } },
  { key: 'search', version: -1, kept: { search: ['recentSearches'] } },
  {
    key: 'journal',
    version: 0,
    kept: {
      journal: [
        'dayScores',
        'hasViewedLogTypicalDiet',
        'addMealToFavouritesHintShownCount',
        'userHasViewedOnboardingTooltip',
      ],
    },
  },
  // By themselves: a member gathers thousands, and each day that is looked at changes the diary.
  {
    key: 'participantEvents',
    version: 0,
    kept: { journal: ['participantEvents', 'areParticipantEventsKnown'] },
    records: { participantEvents: { event_type: '', measured_at: '', measured_at_tz: '', created_at: '' } },
  },
  {
    key: 'content',
    version: 0,
    kept: { content: 'whole' },
    records: {
      timelineItems: { name: '', contentType: '', eventType: { key: '' }, icon: { url: '' } },
      storyVideoItems: { name: '', streamingUrl: '' },
    },
    optional: { timelineItems: { typeDescriptor: '', completedTitle: '' } },
    isSpare: true,
    tryOut: readSchedule,
  },
  { key: 'userProfile', version: 0, kept: { userProfile: 'whole' }, isSpare: true },
  { key: 'shoppingList', version: 0, kept: { shoppingList: 'whole' } },
  {
    key: 'addFoodToDatabase',
    version: 0,
    kept: { addFoodToDatabase: ['showAddNewItemInAFewStepsScreenSeen'] },
  },
  { key: 'dietAssessment', version: 0, kept: { dietAssessment: ['showFavouriteHintModal'] } },
  {
    key: 'program',
    version: 0,
    kept: { program: 'whole' },
    isSpare: true,
    isOneThing: true,
    tryOut: selectActiveTask,
    settle: endProgramChange,
  },
  { key: 'resultsPlayback', version: 0, kept: { resultsPlayback: [] } },
  { key: 'improve', version: 0, kept: { improve: 'whole' } },
  { key: 'membership', version: 0, kept: { membership: 'whole' }, isSpare: true },
  { key: 'userDietPreferences', version: 0, kept: { userDietPreferences: 'whole' }, isSpare: true },
  { key: 'onboarding', version: 0, kept: { onboarding: 'whole' } },
  {
    key: 'coreLoop',
    version: 0,
    kept: { coreLoop: 'whole' },
    isSpare: true,
    isOneThing: true,
    tryOut: (saved) => [selectMealRewardsEarned(saved), selectMindfulEatingStreak(saved)],
    settle: endMealInConfirmation,
  },
  { key: 'communityChat', version: 0, kept: { communityChat: 'whole' }, settle: endChatSending },
  { key: 'outbox', version: 0, kept: { outbox: 'whole' } },
  { key: 'freemiumOnboarding', version: 0, kept: { freemiumOnboarding: 'whole' } },
  {
    key: 'memberDirectory',
    version: 0,
    kept: { memberDirectoryApi: ['queries', 'provided'] },
    isSpare: true,
    isOneThing: true,
    settle: settleServiceCache(),
  },
  {
    key: 'rewards',
    version: 0,
    kept: { rewardsServiceApi: ['queries', 'provided'] },
    isSpare: true,
    isOneThing: true,
    settle: settleServiceCache(isRewardsSummary),
  },
  { key: 'recipeEdit', version: 0, kept: { recipeEdit: ['unsavedRecipes'] } },
  { key: 'hasSeenUI', version: 0, kept: { hasSeenUi: 'whole' } },
];

export const spareRootKeys = persistedEntries.flatMap(({ isSpare, kept }) =>
  isSpare ? Object.keys(kept) : [],
);
