import { settings } from '~/platform/settings';

export const SAMPLE_MEAL_PICTURE = `${settings.cmsHost}/pictures/pre-defined-meals/oatmeal.jpeg`;
