import { useEffect } from 'react';

import { useLastingErrorMessage } from '~/shared/messages/use-lasting-error-message';
import '~/translations/en/eatables-search';
import { t } from '~/translations/i18n';

/**
 * Shows a message when a search for food, or for more results, has failed. The message disappears when the
 * next attempt begins.
 */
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
