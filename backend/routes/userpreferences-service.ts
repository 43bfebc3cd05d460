import { z } from 'zod';

import { members } from '../kept/members.ts';
import { createService, readBody } from '../request.ts';

/** What the member has agreed to. */
export const userPreferencesService = createService();

const consents = z.array(z.enum(['TERMS_AND_CONDITIONS', 'PRIVACY_POLICY', 'PRODUCT_IMPROVEMENT']));

userPreferencesService.get('/public/v1/legal-consent/me', (c) => c.json(c.var.member.legalConsents ?? []));

userPreferencesService.post('/public/v1/legal-consent/me', async (c) => {
  const legalConsents = await readBody(c, consents);
  members(c.var.database).update(c.var.member.id, { legalConsents });
  return c.json(legalConsents);
});
