import { getPhoneLocale } from '~/platform/locale';

import { language } from './i18n';

/** The locale that service calls take. */
export function getSupportedLocaleStringFromCurrentLanguage(): 'en' | 'en-GB' {
  return language === 'en-GB' ? 'en-GB' : 'en';
}

/** The country that food and recognition services take. */
export function getUserCountryLocale(): 'US' | 'GB' {
  return language === 'en' || language.startsWith('en-US') ? 'US' : 'GB';
}

/** The phone's region, such as "DE", for calendars and the choice of edition. */
export function getUserCountryRegion(): string {
  return getPhoneLocale().regionCode ?? getUserCountryLocale();
}
