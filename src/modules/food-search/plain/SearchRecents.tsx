import { DSGrid, DSText, VerticalFlatList } from 'design-system';
import { StyleSheet } from 'react-native';

import { rawRecentSearches, type EatableSearchResult } from '~/store/slices/search';
import { useAppSelector } from '~/store/store';
import '~/translations/en/foods';
import { t } from '~/translations/i18n';

import { StartYourSearch } from '../results/EmptySearch';
import { SearchResultListItem } from '../results/SearchResultListItem';

/** Lists the foods and recipes that the member recently chose from search results. */
export function SearchRecents() {
  const recents = useAppSelector(rawRecentSearches);
  if (recents.length === 0) return <StartYourSearch />;
  return (
    <VerticalFlatList
      data={recents}
      keyExtractor={getId}
      renderItem={renderItem}
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.list}
      ListHeaderComponent={
        <DSText typography="p1Regular" accessibilityRole="header" style={styles.title}>
          {t('foods.search-recents')}
        </DSText>
      }
    />
  );
}

const getId = ({ id }: EatableSearchResult) => id;

const renderItem = ({ item, index }: { item: EatableSearchResult; index: number }) => (
  <SearchResultListItem item={item} index={index} />
);

const styles = StyleSheet.create({
  list: { padding: DSGrid[16] },
  title: { marginBottom: DSGrid[16] },
});
