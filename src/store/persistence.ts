import type { RootState } from './root-reducer';
import { selectMealRewardsEarned, selectMindfulEatingStreak } from './slices/core-loop';
import { selectActiveTask } from './slices/program';

export type Fields = Record<string, unknown>;

/**
 * Version of the entry's format: at first -1 or 0. When fields change their name or meaning, raise it to 1 or
 * more. State of an older version is then converted, or ignored if the entry is dispensable.
 */
type Version =
  | { version: -1 | 0; convert?: undefined }
  | { version: number; convert?: undefined; isDispensable: true }
  | {
      version: number;
      /** Returns the state of an older version in the present form. */
      convert: (saved: Record<string, Fields>, version: number) => Record<string, Fields>;
    };

/** An entry in the phone's storage. Its storage key is "persist:" and `key`. */
export type PersistedEntry = Version & {
  key: string;
  /** The state to save, by root key: the whole slice, or only the listed fields. */
  kept: { readonly [RootKey in keyof RootState]?: 'whole' | readonly (keyof RootState[RootKey])[] };
  /**
   * For each list, an example with the fields that every record must have. Other records are dropped when the
   * entry is read.
   */
  records?: { readonly [Field: string]: object };
  /** Like `records`, for fields that may be missing. */
  optional?: { readonly [Field: string]: object };
  /**
   * If true, the data can be loaded again or isn't essential. After a crash, the app can restart without it.
   */
  isDispensable?: true;
  /**
   * If true, entries from two browser tabs are never merged. The last tab to write replaces the whole entry.
   */
  isNeverMerged?: true;
  /** Reads the same values as the first screens. Throws if an older app saved them in another form. */
  assertReadable?: (saved: RootState) => void;
  /**
   * Ends what can't continue after a restart, such as a running request. Called when the entry is read or
   * written.
   */
  settle?: (saved: Record<string, Fields>) => Record<string, Fields>;
};

interface SavedQuery {
  endpointName?: string;
  /** The last response. It stays while a newer one is loading, and if that fails. */
  data?: unknown;
}

/**
 * Returns a `settle` function for the cache of a service client. It keeps the wanted responses and removes
 * the state of requests.
 */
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

/**
 * Only this response is saved, because the home screen shows it immediately. Others are loaded when needed.
 */
const isRewardsSummary = ({ endpointName }: SavedQuery) => endpointName === 'getRewardsSummary';

/**
 * Photo recognition and ingredient search end with the app. Without this, no meal could be logged after a
 * restart, and the next search would begin with the old term.
 */
const endMealInConfirmation = ({ coreLoop }: Record<string, Fields>): Record<string, Fields> => ({
  coreLoop: { ...coreLoop, isMealLoading: false, foodSearchTerm: null },
});

/** A request can't continue after a restart, so no change is being saved any more. */
const endProgramChange = ({ program }: Record<string, Fields>): Record<string, Fields> => ({
  program: { ...program, patchUserProgramIsFetching: false },
});

/**
 * Marks messages that were being sent as not sent. They may have arrived, but the member can send them again.
 */
const endChatSending = ({ communityChat }: Record<string, Fields>): Record<string, Fields> => {
  const unsent = Object.entries((communityChat?.unsent ?? {}) as Record<string, object[]>);
  const ended = unsent.map(([id, messages]) => [id, messages.map((one) => ({ ...one, isSending: false }))]);
  return { communityChat: { ...communityChat, unsent: Object.fromEntries(ended) } };
};

const readSchedule = ({ content: { timelineSchedule: schedule } }: RootState) =>
  schedule && [schedule.byBlockDay, schedule.byKey].map(Object.keys);

/** The parts of the store that are saved between launches. Logging out removes all entries except `app`. */
export const persistedEntries: readonly PersistedEntry[] = [
  { key: 'v2.7', version: 0, kept: { recipe: 'whole', favourites: 'whole', nps: 'whole' } },
  { key: 'app', version: -1, kept: { app: ['userExperience'] } },
  {
    key: 'auth',
    version: -1,
    kept: { auth: 'whole' },
    isDispensable: true,
    assertReadable: ({ auth }) => auth.user?.studies[0].study,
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
  // Saved separately from `journal`, which changes with each day that the member views. There can be
  // thousands of events.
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
    isDispensable: true,
    assertReadable: readSchedule,
  },
  { key: 'userProfile', version: 0, kept: { userProfile: 'whole' }, isDispensable: true },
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
    isDispensable: true,
    isNeverMerged: true,
    assertReadable: selectActiveTask,
    settle: endProgramChange,
  },
  { key: 'resultsPlayback', version: 0, kept: { resultsPlayback: [] } },
  { key: 'improve', version: 0, kept: { improve: 'whole' } },
  { key: 'membership', version: 0, kept: { membership: 'whole' }, isDispensable: true },
  { key: 'userDietPreferences', version: 0, kept: { userDietPreferences: 'whole' }, isDispensable: true },
  { key: 'onboarding', version: 0, kept: { onboarding: 'whole' } },
  {
    key: 'coreLoop',
    version: 0,
    kept: { coreLoop: 'whole' },
    isDispensable: true,
    isNeverMerged: true,
    assertReadable: (saved) => [selectMealRewardsEarned(saved), selectMindfulEatingStreak(saved)],
    settle: endMealInConfirmation,
  },
  { key: 'communityChat', version: 0, kept: { communityChat: 'whole' }, settle: endChatSending },
  { key: 'outbox', version: 0, kept: { outbox: 'whole' } },
  { key: 'freemiumOnboarding', version: 0, kept: { freemiumOnboarding: 'whole' } },
  {
    key: 'memberDirectory',
    version: 0,
    kept: { memberDirectoryApi: ['queries', 'provided'] },
    isDispensable: true,
    isNeverMerged: true,
    settle: settleServiceCache(),
  },
  {
    key: 'rewards',
    version: 0,
    kept: { rewardsServiceApi: ['queries', 'provided'] },
    isDispensable: true,
    isNeverMerged: true,
    settle: settleServiceCache(isRewardsSummary),
  },
  { key: 'recipeEdit', version: 0, kept: { recipeEdit: ['unsavedRecipes'] } },
  { key: 'hasSeenUI', version: 0, kept: { hasSeenUi: 'whole' } },
];

export const dispensableRootKeys = persistedEntries.flatMap(({ isDispensable, kept }) =>
  isDispensable ? Object.keys(kept) : [],
);
