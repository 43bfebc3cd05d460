import { getPhoneLocale } from '~/platform/locale';

import { language } from './i18n';

/** Returns the locale for service calls. */
export function getSupportedLocaleStringFromCurrentLanguage(): 'en' | 'en-GB' {
  return language === 'en-GB' ? 'en-GB' : 'en';
}

/** Returns the country for the food and recognition services. */
export function getUserCountryLocale(): 'US' | 'GB' {
  return language === 'en' || language.startsWith('en-US') ? 'US' : 'GB';
}

/** Returns the phone's region, such as "DE", for calendars and the choice of edition. */
export function getUserCountryRegion(): string {
  return getPhoneLocale().regionCode ?? getUserCountryLocale();
}
