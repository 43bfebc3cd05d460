export interface PhoneLocale {
  languageTag?: string;
  regionCode?: string;
}

let usesTwelveHours: boolean | undefined;

/** Caches the result: finding it takes as long as drawing a row, and every displayed time needs it. */
export const localeUsesTwelveHours = () =>
  (usesTwelveHours ??=
    new Intl.DateTimeFormat(undefined, { hour: 'numeric' }).resolvedOptions().hour12 === true);
