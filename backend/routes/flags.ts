import { Hono } from 'hono';

import { variationsOf } from '../kept/flags.ts';
import type { Everyone } from '../request.ts';

/** Which variation of each feature the app shows. */
export const flagsService = new Hono<Everyone>();

flagsService.get('/', (c) => c.json(variationsOf(c.var.database)));
