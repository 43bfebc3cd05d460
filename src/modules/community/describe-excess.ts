import '~/translations/en/community';
import { t } from '~/translations/i18n';

/** For whoever has written more than others can be sent: it stays in the field, where it can be shortened. */
export const describeExcess = ({ length }: string, most: number): string | undefined =>
  length > most
    ? t('community.too-long', { most: most.toLocaleString(), length: length.toLocaleString() })
    : undefined;
