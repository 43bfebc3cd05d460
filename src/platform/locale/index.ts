import { getCalendars, getLocales } from 'expo-localization';

import { localeUsesTwelveHours, type PhoneLocale } from './phone-locale';

/** The first of the phone's preferred locales; empty when it reports none. */
export function getPhoneLocale(): PhoneLocale {
  const first = getLocales()[0];
  return { languageTag: first?.languageTag || undefined, regionCode: first?.regionCode || undefined };
}

const { languageTag } = getPhoneLocale();

/** For each request to our services, which answer in the reader's own words. */
export const languageHeader: Record<string, string> = languageTag ? { 'Accept-Language': languageTag } : {};

/** The phone's own setting, else the locale's habit. */
export const usesTwentyFourHourClock = (): boolean =>
  getCalendars()[0]?.uses24hourClock ?? !localeUsesTwelveHours();
