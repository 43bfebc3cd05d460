import { z } from 'zod';

import type { userPreferencesEndpoints } from '~/services/user-preferences/endpoints';

import type { AnswerTo } from '../answers.ts';
import { members } from '../kept/members.ts';
import { createService, readBody } from '../request.ts';

/** The member's consents, for example to the terms and conditions. */
export const userPreferencesService = createService();

const consents = z.array(z.enum(['TERMS_AND_CONDITIONS', 'PRIVACY_POLICY', 'PRODUCT_IMPROVEMENT']));

userPreferencesService.get(
  '/public/v1/legal-consent/me',
  (c): AnswerTo<typeof userPreferencesEndpoints, 'getLegalConsent'> =>
    c.json(c.var.member.legalConsents ?? []),
);

userPreferencesService.post(
  '/public/v1/legal-consent/me',
  async (c): Promise<AnswerTo<typeof userPreferencesEndpoints, 'createOrUpdateLegalConsent'>> => {
    const legalConsents = await readBody(c, consents);
    members(c.var.database).update(c.var.member.id, { legalConsents });
    return c.json(legalConsents);
  },
);
