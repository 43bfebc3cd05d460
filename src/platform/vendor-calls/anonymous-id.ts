import { getRandomBytes } from '~/platform/random-bytes';

/** The id under which a vendor knows somebody who hasn't signed in. */
export const createAnonymousId = () => `anonymous-${getRandomBytes(16).join('')}`;
