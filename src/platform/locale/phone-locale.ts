export interface PhoneLocale {
  languageTag?: string;
  regionCode?: string;
}

export const localeUsesTwelveHours = () =>
  new Intl.DateTimeFormat(undefined, { hour: 'numeric' }).resolvedOptions().hour12 === true;
