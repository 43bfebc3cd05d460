import type { Flags } from '~/platform/feature-flags';

import type { Answer } from '../answers.ts';
import { variationsOf } from '../kept/flags.ts';
import { createService, type Everyone } from '../request.ts';

/** Which variation of each feature the app shows. */
export const flagsService = createService<Everyone>();

flagsService.get('/', (c): Answer<Flags> => c.json(variationsOf(c.var.database)));
