import { sentryService } from '~/platform/crash-reports/sentry-service';
import { loadIdentityKit, refreshIdToken } from '~/platform/identity';
import { isUnanswered } from '~/services/base/fetch-error';
import { identityBackendEndpoints } from '~/services/identity-backend/endpoints';
import type { AppDispatch } from '~/store/store';
import '~/translations/en/auth';
import '~/translations/en/shared';
import { t } from '~/translations/i18n';

type Step = 'sign-in-anonymously' | 'update-anon-member-claims' | 'refresh-id-token';

async function traced(name: Step, work: () => Promise<unknown>) {
  const trace = { name, parentName: 'on-click-start', op: 'anonymous-account-creation', source: 'freemium' };
  sentryService.trace({ ...trace, status: 'start' });
  await work();
  sentryService.trace({ ...trace, status: 'stop' });
}

/**
 * Signs in anonymously, asks the backend to create a member, and gets a new token for that member. Returns
 * false if `isStillOnLaunchScreen` returns false in between: the member has gone on to the login. Rejects if a step
 * fails, and can then be called again.
 */
export async function startAnonymously(
  dispatch: AppDispatch,
  isStillOnLaunchScreen: () => boolean,
): Promise<boolean> {
  const { createOrCompleteAnonymousMember } = identityBackendEndpoints.endpoints;
  const createMember = async () => {
    const { error } = await dispatch(createOrCompleteAnonymousMember.initiate());
    if (!error) return;
    const text = t(isUnanswered(error) ? 'error-messages.network-error' : 'login.error');
    throw new Error(text, { cause: error });
  };
  const identity = await loadIdentityKit();
  await traced('sign-in-anonymously', () => identity.signInAnonymously());
  if (!isStillOnLaunchScreen()) return false;
  await traced('update-anon-member-claims', createMember);
  if (!isStillOnLaunchScreen()) return false;
  await traced('refresh-id-token', refreshIdToken);
  return true;
}
