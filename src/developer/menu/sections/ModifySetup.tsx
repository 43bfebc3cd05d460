import { DefaultUIMessageDismissTime, useMessage } from '~/shared/messages/use-message';
import { usePrimaryStudy } from '~/store/slices/auth-selectors';
import { useAppNavigation } from '~/utils/navigation';

import { DrawerExpandableRow } from '../DrawerExpandableRow';
import { DrawerRow } from '../DrawerRow';
import { NavigateToScreenDrawerRow } from '../NavigateToScreenDrawerRow';

export function ModifySetup() {
  const navigation = useAppNavigation();
  const { showToast } = useMessage();
  const study = usePrimaryStudy();

  const updateStudyDate = () => {
    if (study) return navigation.push('DevUpdateStudyStartDate');
    showToast("Missing primary study profile, can't update start date", {
      dismissAfter: DefaultUIMessageDismissTime,
    });
  };
  return (
    <DrawerExpandableRow label="Modify setup">
      <NavigateToScreenDrawerRow label="Persisted state" routeName="DevPersistedState" />
      <NavigateToScreenDrawerRow label="Update insights plan" routeName="DevStartInsightsPhase" />
      <NavigateToScreenDrawerRow label="Update meal plan" routeName="DevUpdateMealPlan" />
      <DrawerRow textLabel="Update study date" onPress={updateStudyDate} />
    </DrawerExpandableRow>
  );
}
