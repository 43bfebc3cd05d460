import { localeUsesTwelveHours, type PhoneLocale } from './phone-locale';

// `expo-localization` would return the same values. But it formats numbers and dates to find them, which
// takes longer than a frame.

export function getPhoneLocale(): PhoneLocale {
  const languageTag = navigator.language || undefined;
  return { languageTag, regionCode: languageTag && new Intl.Locale(languageTag).region };
}

/** Empty: browsers send this header themselves. */
export const languageHeader: Record<string, string> = {};

/** Returns the default of the locale, because browsers have no setting for this. */
export const usesTwentyFourHourClock = (): boolean => !localeUsesTwelveHours();
