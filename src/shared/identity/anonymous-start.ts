import { sentryService } from '~/platform/crash-reports/sentry-service';
import { loadIdentityKit, refreshIdToken } from '~/platform/identity';

type Step = 'sign-in-anonymously' | 'update-anon-member-claims' | 'refresh-id-token';

async function traced(name: Step, work: () => Promise<unknown>) {
  const trace = { name, parentName: 'on-click-start', op: 'anonymous-account-creation', source: 'freemium' };
  sentryService.trace({ ...trace, status: 'start' });
  await work();
  sentryService.trace({ ...trace, status: 'stop' });
}

/**
 * Signs in anonymously, has the backend make a member of the new identity, and asks for the token that says so.
 * `createMember` doesn't raise: without its member the identity stays on the launch screen, and may try again.
 */
export async function startAnonymously(createMember: () => Promise<unknown>) {
  const identity = await loadIdentityKit();
  await traced('sign-in-anonymously', () => identity.signInAnonymously());
  await traced('update-anon-member-claims', createMember);
  await traced('refresh-id-token', refreshIdToken);
}
