import { memo, useEffect } from 'react';

import { analyticsService } from '~/analytics/classic/analytics-service';
import type { LoggingMethodName } from '~/shared/search-stack/SearchScreenContext';

import { SearchScreenLandingContent } from '../landing/SearchScreenLandingContent';
import { PhotoLogging } from '../photo-logging/PhotoLogging';
import { SearchScreenTabs } from '../results/SearchScreenTabs';
import { useSearchTerm } from './use-search-term';

interface Props {
  loggingMethod: LoggingMethodName;
}

/** Shows the camera, or the text search. The text search shows suggestions until the member types a term. */
export const LoggingMethod = memo(function LoggingMethod({ loggingMethod }: Props) {
  const isSearching = useSearchTerm() !== '';
  useEffect(
    () => analyticsService.track({ type: 'logging_method_selected', logging_method: loggingMethod }),
    [loggingMethod],
  );
  if (loggingMethod === 'photoLogging') return <PhotoLogging />;
  return isSearching ? <SearchScreenTabs /> : <SearchScreenLandingContent />;
});
