import type { Hono } from 'hono';

import type { Everyone, MembersOnly } from './request.ts';
import { accountService } from './routes/firebaseauth-service.ts';
import { flagsService } from './routes/flags.ts';
import { memberDirectory } from './routes/member-directory.ts';
import { minVersions } from './routes/min-versions.ts';
import { rewardsService } from './routes/rewards-service.ts';
import { statusPage } from './routes/status-page.ts';
import { userPreferencesService } from './routes/userpreferences-service.ts';
import { usersService } from './routes/users.ts';
import { website } from './routes/website.ts';

// Every service by its place. A new one takes a line here.

/** Services of the gateway, by name. Only members reach them. */
export const gatewayServices: Record<string, Hono<MembersOnly>> = {
  'member-directory': memberDirectory,
  'rewards-service': rewardsService,
  'userpreferences-service': userPreferencesService,
};

/** Services of the monolith, by their place under /api/kiv_app/v3. Only members reach them. */
export const monolithServices: Record<string, Hono<MembersOnly>> = {
  users: usersService,
};

/** What answers without a member, by its whole path. */
export const openServices: Record<string, Hono<Everyone>> = {
  '/gateway/firebaseauth-service': accountService,
  '/unified/firebaseauth-service': accountService,
  '/flags': flagsService,
  '/min-versions.json': minVersions,
  '/status-page': statusPage,
  '/website': website,
};
