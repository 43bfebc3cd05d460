import { useState } from 'react';

import { RTKQFetchError } from '~/services/base/fetch-error';
import { useStartInsightsPhaseMutation } from '~/services/monolith/test-users';
import { reloadProfile } from '~/shared/member/member-thunks';
import { reloadTestingHistory } from '~/shared/member/reload-testing-history';
import { DefaultUIMessageDismissTime, useMessage } from '~/shared/messages/use-message';
import { TaskMeasurementTimePicker } from '~/shared/task-screens/TaskMeasurementTimePicker';
import { useAppDispatch } from '~/store/store';
import '~/translations/en/shared';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

/** Lets testers choose the day on which the member gets their results. */
export function DevStartInsightsPhaseScreen() {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const { showToast } = useMessage();
  const [startInsightsPhase] = useStartInsightsPhaseMutation();
  const [now] = useState(() => new Date());

  const start = async (date: Date) => {
    const { error } = await startInsightsPhase({ date: date.toISOString() });
    if (error) showToast(`Error: ${new RTKQFetchError(error).message}`);
    else {
      showToast(`Insights phase started on ${date.toString()}.`, {
        actions: [{ label: t('toast.dismiss') }],
        dismissAfter: DefaultUIMessageDismissTime,
      });
    }
    void reloadTestingHistory(dispatch).catch(() => undefined);
    await dispatch(reloadProfile());
    navigation.goBack();
  };
  return (
    <TaskMeasurementTimePicker
      mode="date"
      initialDateTime={now}
      miniTitle="Select date"
      heading="What date do you want your insights phase to start?"
      description="Enter exact date"
      ctaLabelType="set"
      ctaLabel="Set insights phase start date"
      onSelectedMeasurementTime={start}
    />
  );
}
