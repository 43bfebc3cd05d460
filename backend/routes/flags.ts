import type { Flags } from '~/platform/feature-flags';

import type { Answer } from '../answers.ts';
import { variationsOf } from '../kept/flags.ts';
import { createService, type Everyone } from '../request.ts';

/** Tells the app which variation of each feature to show. */
export const flagsService = createService<Everyone>();

flagsService.get('/', (c): Answer<Flags> => c.json(variationsOf(c.var.database)));
