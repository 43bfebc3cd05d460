import { BuildName } from '~/utils/build-info';

/** Identifies the Freemium edition in analytics, for example "KIV Freemium Beta". */
export const FREEMIUM_APP_ANALYTICS_NAME_IDENTIFIER = `KIV Freemium ${BuildName.charAt(0).toUpperCase()}${BuildName.slice(1)}`;
