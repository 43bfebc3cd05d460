import { auth } from './auth';
import { shared } from './shared';
import { shell } from './shell';

/** Read before or on the first screens, so they are part of the first load. */
export const startTexts = { ...shared, ...auth, ...shell };
