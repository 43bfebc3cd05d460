import { getLocales } from 'expo-localization';

export interface PhoneLocale {
  languageTag?: string;
  regionCode?: string;
}

/** The first of the phone's preferred locales; empty when it reports none. */
export function getPhoneLocale(): PhoneLocale {
  const first = getLocales()[0];
  return { languageTag: first?.languageTag || undefined, regionCode: first?.regionCode || undefined };
}
