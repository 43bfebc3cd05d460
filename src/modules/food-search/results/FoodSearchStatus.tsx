import { DSText } from 'design-system';

import { SearchMessaging } from '../SearchMessaging';
import '~/translations/en/search-screen';
import { t } from '~/translations/i18n';
import { TaggedText } from '~/translations/TaggedText';

import { useSearchTerm } from '../frame/use-search-term';

interface Props {
  isEmpty: boolean;
  isLoading: boolean;
}

/** Under the results: that there are none, or that some are on their way. */
export function FoodSearchStatus({ isEmpty, isLoading }: Props) {
  const searchTerm = useSearchTerm();
  if (isLoading) {
    return (
      <SearchMessaging isLoading>
        <TaggedText
          text={isEmpty ? 'food-search-indicator.searching' : 'food-search-indicator.searching-more'}
          values={{ searchTerm }}
          elements={{ bold: <DSText typography="p3Regular" color="textPrimary" /> }}
        />
      </SearchMessaging>
    );
  }
  return isEmpty ? <SearchMessaging>{t('search-screen.no-results')}</SearchMessaging> : null;
}
