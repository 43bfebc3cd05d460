import { DSText } from 'design-system';

import { LateNotice } from '~/shared/lists/LateNotice';
import { LoadFailureLine } from '~/shared/lists/LoadFailureLine';
import '~/translations/en/search-screen';
import { t } from '~/translations/i18n';
import { TaggedText } from '~/translations/TaggedText';

import { useSearchTerm } from '../frame/use-search-term';
import { SearchMessaging } from '../SearchMessaging';
import type { useEdiblePages } from './use-edible-pages';

interface Props {
  isEmpty: boolean;
  pages: ReturnType<typeof useEdiblePages>;
}

/** The line below the results. Says that more are loading, that loading failed, or that nothing was found. */
export function FoodSearchStatus({ isEmpty, pages }: Props) {
  const searchTerm = useSearchTerm();
  if (pages.isFetching) {
    return (
      <>
        <SearchMessaging isLoading>
          <TaggedText
            text={isEmpty ? 'food-search-indicator.searching' : 'food-search-indicator.searching-more'}
            values={{ searchTerm }}
            elements={{ bold: <DSText typography="p3Regular" color="textPrimary" /> }}
          />
        </SearchMessaging>
        <LateNotice key={searchTerm} onTryAgain={pages.refetch} />
      </>
    );
  }
  if (pages.error ?? pages.nextPageError) return <LoadFailureLine onTryAgain={pages.refetch} />;
  return isEmpty ? <SearchMessaging>{t('search-screen.no-results')}</SearchMessaging> : null;
}
