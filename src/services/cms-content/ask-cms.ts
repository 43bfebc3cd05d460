import type { FetchArgs } from '@reduxjs/toolkit/query';

import { languageHeader } from '~/platform/locale';
import { settings } from '~/platform/settings';
import { CMSTarget } from '~/store/slices/content';

interface Answer {
  data?: unknown;
  errors?: unknown[];
}

/**
 * Returns a request to the environment of `target`. A response with `errors` counts as a failure, whatever
 * its status.
 */
export const askCMS = (
  target: CMSTarget,
  query: string,
  variables: Record<string, string | number>,
): FetchArgs => ({
  url: `${settings.cmsHost}/${target === CMSTarget.Stage ? 'environments/stage' : ''}`,
  method: 'POST',
  headers: {
    ...languageHeader,
    Accept: 'application/json',
    Authorization: `Bearer ${settings.cmsReadKey}`,
  },
  body: { query, variables },
  validateStatus: ({ ok }, answer: Answer | null) => ok && !answer?.errors && Boolean(answer?.data),
});
