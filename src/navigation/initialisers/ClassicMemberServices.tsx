import { ProgramCelebrations } from '~/shared/programs/ProgramCelebrations';
import { NotificationsScheduler } from '~/shared/test-programme/reminders/NotificationsScheduler';
import { TimelineScheduler } from '~/shared/test-programme/timeline/TimelineScheduler';
import { IntercomConnector } from '~/shared/support/IntercomConnector';

import { ClassicAsyncInitialiser } from './ClassicAsyncInitialiser';
import { useMemberRefresh } from './use-member-refresh';

/** All that runs beside the screens for as long as a Classic member is signed in. */
export function ClassicMemberServices() {
  useMemberRefresh();
  return (
    <>
      <IntercomConnector />
      <NotificationsScheduler />
      <ProgramCelebrations />
      <TimelineScheduler />
      <ClassicAsyncInitialiser />
    </>
  );
}
