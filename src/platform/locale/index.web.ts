import { localeUsesTwelveHours, type PhoneLocale } from './phone-locale';

// The kit would tell as much, but formats numbers and dates to find out, which takes longer than a frame.

export function getPhoneLocale(): PhoneLocale {
  const languageTag = navigator.language || undefined;
  return { languageTag, regionCode: languageTag && new Intl.Locale(languageTag).region };
}

/** Browsers send it by themselves. */
export const languageHeader: Record<string, string> = {};

/** Browsers have no setting of their own. */
export const usesTwentyFourHourClock = (): boolean => !localeUsesTwelveHours();
