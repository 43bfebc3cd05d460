import { DSColors } from 'design-system';
import { StyleSheet, View } from 'react-native';

import { LoadedScreen } from '~/shared/lists/LoadedScreen';
import { DefaultUIMessageDismissTime, useMessage } from '~/shared/messages/use-message';
import { useCallWhenInView } from '~/shared/navigation/use-call-when-in-view';
import '~/translations/en/improve';
import '~/translations/en/app-messages';
import { t } from '~/translations/i18n';
import { useAppNavigation, useAppRoute } from '~/utils/navigation';

import { CheckinTalk } from './CheckinTalk';
import { useCheckinReview } from './use-checkin-review';

/**
 * Shows the weekly check-in, in which a coach reviews last week with the member and helps to set new goals.
 */
export function CheckinsV2Screen() {
  const { origin, usePreviousWeek, allowRepeatCheckin } = useAppRoute<'CheckinsV2'>().params ?? {};
  const review = useCheckinReview(usePreviousWeek ?? false);

  return (
    <LoadedScreen
      query={review}
      failure={{ title: t('improve.checkin-flow.error-loading-checkin') }}
      notFound={<LeaveCheckin reason="before-results" />}
    >
      {(known) =>
        known.checkin.completed && !allowRepeatCheckin ? (
          <LeaveCheckin reason="already-checked-in" />
        ) : (
          <CheckinTalk review={known} origin={origin} />
        )
      }
    </LoadedScreen>
  );
}

/**
 * Goes back, and says why there is no check-in now. Members have one a week, once their results have arrived.
 */
function LeaveCheckin({ reason }: { reason: 'already-checked-in' | 'before-results' }) {
  const navigation = useAppNavigation();
  const { showToast } = useMessage();
  useCallWhenInView(true, () => {
    navigation.goBack();
    showToast(t(`improve.checkin-flow.${reason}`), {
      dismissAfter: DefaultUIMessageDismissTime,
      actions: [{ label: t('app-messages.meal-close-snackbar') }],
    });
  });
  return <View style={styles.ground} />;
}

const styles = StyleSheet.create({
  ground: { backgroundColor: DSColors.secondaryBrandPressed, flex: 1 },
});
