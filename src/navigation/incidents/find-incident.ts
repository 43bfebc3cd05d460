import type { OngoingIncident } from '~/services/status-page/endpoints';
import type { UserExperience } from '~/store/slices/app';

const components = {
  production: { FREEMIUM: '01J7GVV6S0DMQ9Z24T2V4WM29M', NUTRITION: '01J7GVV6S0XCTQ36EC1VP9KHFH' },
  test: { FREEMIUM: '01JKTR9WVN4M619SDWB2FR2WYR', NUTRITION: '01JKZHSPG2PTQ0RY60NBAFC3HY' },
};

/** Returns the first incident that affects the member's edition. Test builds have incidents of their own. */
export function findIncident(
  incidents: readonly OngoingIncident[],
  userExperience: UserExperience | undefined,
  isTestBuild: boolean,
): OngoingIncident | undefined {
  const edition = userExperience === 'FREE' ? 'FREEMIUM' : 'NUTRITION';
  const component = components[isTestBuild ? 'test' : 'production'][edition];
  return incidents.find(({ affected_components }) => affected_components.some(({ id }) => id === component));
}
