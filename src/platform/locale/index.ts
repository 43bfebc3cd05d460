import { getCalendars, getLocales } from 'expo-localization';

export interface PhoneLocale {
  languageTag?: string;
  regionCode?: string;
}

/** The first of the phone's preferred locales; empty when it reports none. */
export function getPhoneLocale(): PhoneLocale {
  const first = getLocales()[0];
  return { languageTag: first?.languageTag || undefined, regionCode: first?.regionCode || undefined };
}

const localeUsesTwelveHours = () =>
  new Intl.DateTimeFormat(undefined, { hour: 'numeric' }).resolvedOptions().hour12 === true;

/** The phone's own setting. Browsers have none: there the locale decides. */
export const usesTwentyFourHourClock = (): boolean =>
  getCalendars()[0]?.uses24hourClock ?? !localeUsesTwelveHours();
