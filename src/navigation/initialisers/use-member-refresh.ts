import { useSecondChance } from 'design-system/base/second-chance';
import { differenceInHours } from 'date-fns';
import { useRef } from 'react';

import { useAppStateEffect } from '~/platform/app-state/use-app-state-effect';
import { sentryService } from '~/platform/crash-reports/sentry-service';
import { companionApiTagTypes, companionTabServiceApi } from '~/services/companion-tab/client';
import { insightsServiceApi } from '~/services/insights/client';
import { refreshDiary } from '~/services/journal/journal-thunks';
import { getParticipantEvents } from '~/services/journal/participant-event-thunks';
import { apiTagTypes, baseApi } from '~/services/monolith/client';
import { programsApi, ProgramsServiceApiTagTypes } from '~/services/programs/client';
import { TestingCycleTagTypes, testingCycleServiceApi } from '~/services/testing-cycle/client';
import { retrieveFavouriteFoods } from '~/shared/favourites/favourite-food-thunks';
import { reloadTestingHistory } from '~/shared/member/reload-testing-history';
import { loadUser } from '~/shared/member/member-thunks';
import { selectProfile } from '~/store/slices/auth-selectors';
import { updateViewingDate } from '~/store/slices/journal';
import { useAppDispatch, useAppSelector } from '~/store/store';

/** If the member was away for at least this long, the diary shows today again. */
const LONG_AWAY_HOURS = 2;

/** Updates the Classic member's data whenever they return to the app. */
export function useMemberRefresh() {
  const dispatch = useAppDispatch();
  const leftAt = useRef<Date>(undefined);
  // Members with results can use the app before their completed tasks have loaded. Without these tasks, the
  // diary would treat them as new members.
  const areEventsKnown = useAppSelector((state) => state.journal.areParticipantEventsKnown);
  useSecondChance(!areEventsKnown, () => void dispatch(getParticipantEvents()));

  const isMemberKnown = useAppSelector((state) => selectProfile(state) !== undefined);

  async function refresh() {
    if (leftAt.current && differenceInHours(new Date(), leftAt.current) >= LONG_AWAY_HOURS)
      dispatch(updateViewingDate(new Date()));
    // Without a profile, the member is still waiting for the splash screen, which loads it. Here, a failure
    // would empty the store.
    if (!isMemberKnown) return;
    const member = await dispatch(loadUser());
    if (!loadUser.fulfilled.match(member) || !member.payload) return;
    void dispatch(refreshDiary());
    void dispatch(getParticipantEvents());
    void dispatch(retrieveFavouriteFoods());
    // Reloads what the member may have changed on another phone: blood tests, recipes, check-ins, programmes,
    // the cards of the home tab and retests.
    dispatch(baseApi.util.invalidateTags([apiTagTypes.bloodSpotCard, apiTagTypes.customRecipes]));
    dispatch(insightsServiceApi.util.invalidateTags(['checkinV2']));
    dispatch(programsApi.util.invalidateTags([ProgramsServiceApiTagTypes.userPrograms]));
    dispatch(companionTabServiceApi.util.invalidateTags([companionApiTagTypes.companionComponents]));
    dispatch(testingCycleServiceApi.util.invalidateTags([TestingCycleTagTypes.testConfig]));
    try {
      await reloadTestingHistory(dispatch);
    } catch (cause) {
      sentryService.captureException({
        title: 'Testing history error',
        message: "Issue fetching user's modular results from UTRS",
        cause,
      });
    }
  }

  useAppStateEffect({
    onForeground: () => void refresh(),
    onBackground: () => {
      leftAt.current = new Date();
    },
  });
}
