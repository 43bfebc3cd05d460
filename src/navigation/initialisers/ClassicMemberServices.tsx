import { laterComponent } from '~/shared/navigation/later-component';
import { ProgramCelebrations } from '~/shared/programs/ProgramCelebrations';
import { TimelineScheduler } from '~/shared/test-programme/timeline/TimelineScheduler';
import { IntercomConnector } from '~/shared/support/IntercomConnector';

import { ClassicAsyncInitialiser } from './ClassicAsyncInitialiser';
import { useMemberRefresh } from './use-member-refresh';

const NotificationsScheduler = laterComponent(
  async () =>
    (await import('~/shared/test-programme/reminders/NotificationsScheduler')).NotificationsScheduler,
);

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
