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

/** Whoever was away this long comes back to today's diary. */
const LONG_AWAY_HOURS = 2;

/** Brings the Classic member's data up to date whenever they come back to the app. */
export function useMemberRefresh() {
  const dispatch = useAppDispatch();
  const leftAt = useRef<Date>(undefined);
  // Members with results are let in without what they have done, and their diary would take them for new.
  const areEventsKnown = useAppSelector((state) => state.journal.areParticipantEventsKnown);
  useSecondChance(!areEventsKnown, () => void dispatch(getParticipantEvents()));

  const isMemberKnown = useAppSelector((state) => selectProfile(state) !== undefined);

  async function refresh() {
    if (leftAt.current && differenceInHours(new Date(), leftAt.current) >= LONG_AWAY_HOURS)
      dispatch(updateViewingDate(new Date()));
    // Whoever still waits to be let in is asked for there. Here, a failure would empty the store.
    if (!isMemberKnown) return;
    const member = await dispatch(loadUser());
    if (!loadUser.fulfilled.match(member) || !member.payload) return;
    void dispatch(refreshDiary());
    void dispatch(getParticipantEvents());
    void dispatch(retrieveFavouriteFoods());
    // On another phone they may have taken a test, moved a retest, checked in, kept a recipe or gone on in a programme since.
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
