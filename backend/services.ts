import type { Hono } from 'hono';

import type { MembersOnly } from './request.ts';
import { usersService } from './routes/users.ts';

// Every service by its place. A new one takes a line here.

/** Under /api/kiv_app/v3 of the monolith. */
export const monolithServices: Record<string, Hono<MembersOnly>> = {
  users: usersService,
};

/** Under the name by which the gateway knows them. */
export const gatewayServices: Record<string, Hono<MembersOnly>> = {};
