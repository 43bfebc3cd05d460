export interface PhoneLocale {
  languageTag?: string;
  regionCode?: string;
}

let usesTwelveHours: boolean | undefined;

/** Asked for each time that is written: finding out takes as long as drawing a row. */
export const localeUsesTwelveHours = () =>
  (usesTwelveHours ??=
    new Intl.DateTimeFormat(undefined, { hour: 'numeric' }).resolvedOptions().hour12 === true);
