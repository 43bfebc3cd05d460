import '~/translations/en/community';
import { t } from '~/translations/i18n';

/** Returns a warning if a text is too long to send, or `undefined` if it isn't. */
export const describeExcess = ({ length }: string, most: number): string | undefined =>
  length > most
    ? t('community.too-long', { most: most.toLocaleString(), length: length.toLocaleString() })
    : undefined;
