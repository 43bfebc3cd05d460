import { useEffect } from 'react';

import { useLastingErrorMessage } from '~/shared/messages/use-lasting-error-message';
import '~/translations/en/eatables-search';
import { t } from '~/translations/i18n';

/** Says that a search for food, or for more of it, has failed. It goes with the next try that works. */
export function useSearchFailureMessage({
  error,
  nextPageError,
}: {
  error?: unknown;
  nextPageError?: unknown;
}) {
  const showError = useLastingErrorMessage();
  const hasFailed = (error ?? nextPageError) !== undefined;
  useEffect(
    () => void showError(hasFailed ? t('eatables-search.errors.generic') : undefined),
    [hasFailed, showError],
  );
}
