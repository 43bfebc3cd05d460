import { useEffect, useState } from 'react';

import { whenIdle } from '~/platform/idle/when-idle';
import { laterComponent } from '~/shared/navigation/later-component';
import { ProgramCelebrations } from '~/shared/programs/ProgramCelebrations';
import { TimelineScheduler } from '~/shared/test-programme/timeline/TimelineScheduler';
import { IntercomConnector } from '~/shared/support/IntercomConnector';
import { useAppSelector } from '~/store/store';

import { ClassicAsyncInitialiser } from './ClassicAsyncInitialiser';
import { useMemberRefresh } from './use-member-refresh';

const NotificationsScheduler = laterComponent(
  async () =>
    (await import('~/shared/test-programme/reminders/NotificationsScheduler')).NotificationsScheduler,
);

/**
 * Whether the first screen has loaded and the app is idle. On slow phones, work that this screen doesn't need
 * would delay it.
 */
function useIsFirstScreenIdle() {
  const isAppReady = useAppSelector((state) => state.app.appReady);
  const [isAtRest, setIsAtRest] = useState(false);
  useEffect(() => (isAppReady ? whenIdle(() => setIsAtRest(true)) : undefined), [isAppReady]);
  return isAtRest;
}

/** Runs the background work for a signed-in Classic member. */
export function ClassicMemberServices() {
  const isFirstScreenAtRest = useIsFirstScreenIdle();
  useMemberRefresh();
  return (
    <>
      <IntercomConnector />
      {isFirstScreenAtRest ? <NotificationsScheduler /> : null}
      <ProgramCelebrations />
      <TimelineScheduler />
      <ClassicAsyncInitialiser isFirstScreenAtRest={isFirstScreenAtRest} />
    </>
  );
}
