import { getCalendars, getLocales } from 'expo-localization';

import { localeUsesTwelveHours, type PhoneLocale } from './phone-locale';

/** Returns the first of the phone's preferred locales. Its fields are missing if the phone reports none. */
export function getPhoneLocale(): PhoneLocale {
  const first = getLocales()[0];
  return { languageTag: first?.languageTag || undefined, regionCode: first?.regionCode || undefined };
}

const { languageTag } = getPhoneLocale();

/** Add this header to requests to our services, so that they respond in the member's language. */
export const languageHeader: Record<string, string> = languageTag ? { 'Accept-Language': languageTag } : {};

/** Returns the phone's own setting, or else the default of the locale. */
export const usesTwentyFourHourClock = (): boolean =>
  getCalendars()[0]?.uses24hourClock ?? !localeUsesTwelveHours();
