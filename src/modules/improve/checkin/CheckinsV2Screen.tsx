import { DSColors, KivActivityIndicator } from 'design-system';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { DefaultUIMessageDismissTime, useMessage } from '~/shared/messages/use-message';
import '~/translations/en/improve';
import '~/translations/en/app-messages';
import { t } from '~/translations/i18n';
import { useAppNavigation, useAppRoute } from '~/utils/navigation';

import { CheckinTalk } from './CheckinTalk';
import { useCheckinReview } from './use-checkin-review';

/** A coach looks back at the last week with the member, and plans the next one. */
export function CheckinsV2Screen() {
  const { origin, usePreviousWeek, allowRepeatCheckin } = useAppRoute<'CheckinsV2'>().params ?? {};
  const review = useCheckinReview(usePreviousWeek ?? false);

  if (review === 'loading') {
    return (
      <View style={styles.loading}>
        <KivActivityIndicator color={DSColors.surfacePrimary} />
      </View>
    );
  }
  if (review === 'failed') return <LeaveCheckin reason="error-loading-checkin" />;
  if (review.checkin.completed && !allowRepeatCheckin) return <LeaveCheckin reason="already-checked-in" />;
  return <CheckinTalk review={review} origin={origin} />;
}

function LeaveCheckin({ reason }: { reason: 'already-checked-in' | 'error-loading-checkin' }) {
  const navigation = useAppNavigation();
  const { showToast } = useMessage();
  const leave = useEffectEvent(() => {
    navigation.goBack();
    showToast(t(`improve.checkin-flow.${reason}`), {
      dismissAfter: DefaultUIMessageDismissTime,
      actions: [{ label: t('app-messages.meal-close-snackbar') }],
    });
  });
  useEffect(() => leave(), []);
  return <View style={styles.loading} />;
}

const styles = StyleSheet.create({
  loading: {
    alignItems: 'center',
    backgroundColor: DSColors.secondaryBrandPressed,
    flex: 1,
    justifyContent: 'center',
  },
});
