import { DSButton, DSColumn, DSDivider, DSGrid, DSScreen, DSText, DSTopNavigation } from 'design-system';
import { StyleSheet } from 'react-native';

import {
  useDeleteAllPlansMutation,
  useDeletePlanMutation,
  useGetLatestPlanQuery,
} from '~/services/planning/endpoints';
import { DefaultUIMessageDismissTime, useMessage } from '~/shared/messages/use-message';
import { usePlanning } from '~/shared/planning/use-planning';
import { selectName, selectUsername } from '~/store/slices/auth-selectors';
import { didSeeMealPlanOnboarding, selectHasSeenMealPlanOnboarding } from '~/store/slices/has-seen-ui';
import { useAppDispatch, useAppSelector } from '~/store/store';
import '~/translations/en/shared';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

/** Creates, reloads and deletes the member's meal plans. Deletes them without asking for confirmation. */
export function DevUpdateMealPlanScreen() {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const { showToast } = useMessage();
  const username = useAppSelector(selectUsername);
  const name = useAppSelector(selectName);
  const hasSeenOnboarding = useAppSelector(selectHasSeenMealPlanOnboarding);
  const { data: plan, isLoading, refetch } = useGetLatestPlanQuery();
  const { generateNewPlan } = usePlanning();
  const [deletePlan] = useDeletePlanMutation();
  const [deleteAllPlans] = useDeleteAllPlansMutation();

  const say = (body: string) =>
    showToast(body, { actions: [{ label: t('toast.dismiss') }], dismissAfter: DefaultUIMessageDismissTime });
  /** Waits for a request, and shows a message if it fails. Returns whether it succeeded. */
  const attempt = async (doing: string, call: PromiseLike<{ error?: unknown }>) => {
    const { error } = await call;
    if (error) say(`Error ${doing}, see logs.`);
    return !error;
  };
  const deleteCurrent = async (planId: string) => {
    if (!(await attempt('deleting current plan', deletePlan({ planId })))) return;
    await refetch();
    say('Current plan deleted successfully');
  };
  const deleteAll = async () => {
    if (!(await attempt('deleting all plans', deleteAllPlans()))) return;
    await refetch();
    say('All plans deleted successfully');
  };
  const resetOnboarding = () => {
    dispatch(didSeeMealPlanOnboarding(false));
    say('Onboarding state has been reset');
  };

  const described = plan ? `\n${plan.id} \n${plan.start_date}` : 'none';
  return (
    <DSScreen stickyHeader={<DSTopNavigation colorVariant="white" back={navigation.goBack} />}>
      <DSColumn style={styles.body}>
        <DSText typography="lotaH4Regular" accessibilityRole="header">
          Update meal plan state
        </DSText>
        <DSText typography="p2Light">{`Current user: ${username ?? ''} / ${name ?? ''}`}</DSText>
        <DSText typography="p2Light">{`Current plan: ${isLoading ? 'loading...' : described}`}</DSText>
        <DSText typography="p2Light">{`hasSeenOnboarding: ${hasSeenOnboarding ? 'YES' : 'NO'}`}</DSText>
        <DSDivider />
        <DSButton
          variant="primary"
          size="m"
          text="Refetch current plan"
          isDisabled={!plan}
          onPress={() => attempt('refetching current plan', refetch())}
        />
        <DSButton
          variant="primary"
          size="m"
          text="Generate new plan"
          onPress={() =>
            attempt('generating new plan', generateNewPlan({ pre_populate: false, copyLastPlan: false }))
          }
        />
        <DSButton
          variant="primary"
          size="m"
          text="Delete current plan"
          isDisabled={!plan}
          onPress={() => plan && deleteCurrent(plan.id)}
        />
        <DSButton variant="primary" size="m" text="Delete all plans" onPress={deleteAll} />
        <DSButton variant="primary" size="m" text="Reset Onboarding state" onPress={resetOnboarding} />
      </DSColumn>
    </DSScreen>
  );
}

const styles = StyleSheet.create({ body: { gap: DSGrid[16] } });
