import { DSButton } from 'design-system';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { openIntercomChat } from '~/shared/support/kiv-intercom';
import '~/translations/en/membership';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

interface Props {
  /** The web page on which members cancel. If missing, the button opens the support chat. */
  cancellationUrl?: string | null;
  isFreeTrial?: boolean;
}

export function MembershipCancellationButton({ cancellationUrl, isFreeTrial = false }: Props) {
  const navigation = useAppNavigation();
  const cancel = () => {
    analyticsService.track({ type: 'membership_action_tapped', action: 'cancel_membership' });
    if (cancellationUrl) return navigation.push('CancelMembership', { url: cancellationUrl });
    analyticsService.track({
      type: isFreeTrial
        ? 'membership_page_cancel_free_trial_selected'
        : 'membership_portal_cancel_membership_selected',
    });
    void openIntercomChat('membership_screen');
  };
  return (
    <DSButton
      variant="primary"
      size="xl"
      maxFontSizeMultiplier={1.4}
      text={t('membership.cancel-membership.label')}
      accessibilityHint={t('membership.cancel-membership.hint')}
      onPress={cancel}
    />
  );
}
