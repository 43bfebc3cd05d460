import { use } from 'react';

import { SearchScreenContext } from '~/shared/search-stack/SearchScreenContext';
import '~/translations/en/search-screen';
import { t } from '~/translations/i18n';

import { Searchbar } from './Searchbar';
import { useSharedTermField } from './use-shared-term-field';

export function SearchScreenSearchBar() {
  const { currentTab, searchBarPlaceholder, showBarcodeButton, onBarcodeButtonPressed, autoFocusInput } =
    use(SearchScreenContext);
  const { text, changeText } = useSharedTermField();
  const placeholder = currentTab ?? searchBarPlaceholder;
  return (
    <Searchbar
      searchTerm={text}
      onChangeText={changeText}
      placeholder={placeholder && t(`search-screen.placeholder-${placeholder}`)}
      shouldAutoFocusInput={autoFocusInput ?? true}
      shouldShowBarcode={showBarcodeButton}
      onBarcodePress={onBarcodeButtonPressed}
    />
  );
}
