import { sentryService } from '~/platform/crash-reports/sentry-service';
import { socialGatewayEndpoints } from '~/services/social-gateway/endpoints';
import { useMessage } from '~/shared/messages/use-message';
import { useAppDispatch } from '~/store/store';
import '~/translations/en/community';
import { t } from '~/translations/i18n';

import { communityReport } from '../community-report';

const { followGroup, leaveGroup } = socialGatewayEndpoints.endpoints;

/**
 * Returns a function that joins or leaves a club. The change shows at once, and is undone if the request
 * fails.
 */
export function useClubMembership(groupId: string) {
  const dispatch = useAppDispatch();
  const { showToast } = useMessage();

  return async function change(action: 'follow' | 'leave', isReported = true) {
    const endpoint = action === 'follow' ? followGroup : leaveGroup;
    const { error: cause } = await dispatch(endpoint.initiate({ groupId }));
    if (!cause) return;
    showToast(t('community.group.generic-error-message'));
    if (!isReported) return;
    sentryService.captureException({
      ...communityReport,
      message: `Failed to ${action} group`,
      cause,
      extra: { group: groupId },
    });
  };
}
