import { useIsFocused } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';

import { SearchScreenContext } from '~/shared/search-stack/SearchScreenContext';
import { rawSearchTerm, setIsNotSearching, setSearchFilter, setSearchTerm } from '~/store/slices/search';
import { useAppDispatch, useAppSelector } from '~/store/store';
import '~/translations/en/search-screen';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

import { Searchbar } from './Searchbar';
import { useTypedTerm } from './use-typed-term';

/** The search screens share one term: the one in the field of the screen that is in view. */
export function SearchScreenSearchBar() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { currentTab, searchBarPlaceholder, showBarcodeButton, onBarcodeButtonPressed, autoFocusInput } =
    use(SearchScreenContext);

  const handOn = (term: string) => {
    if (term === '') {
      dispatch(setIsNotSearching());
      dispatch(setSearchFilter(undefined));
    }
    dispatch(setSearchTerm(term));
  };
  const { text, changeText, showTerm } = useTypedTerm(handOn);

  const handOnOwn = useEffectEvent(() => handOn(text));
  const isInView = useIsFocused();
  useEffect(() => {
    if (isInView) handOnOwn();
  }, [isInView]);

  const term = useAppSelector(rawSearchTerm);
  useEffect(() => {
    if (navigation.isFocused()) showTerm(term);
  }, [term, navigation, showTerm]);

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
