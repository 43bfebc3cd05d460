import { DSTextField } from 'design-system';
import { useEffect, useRef } from 'react';
import type { TextInput } from 'react-native';

import { afterInteractions } from '~/platform/deferred-work';
import { clearSearchTerm, selectEdiblesSearchTerm, setSearchTerm } from '~/store/slices/edibles-search';
import { useAppDispatch, useAppSelector } from '~/store/store';
import '~/translations/en/foods';
import { t } from '~/translations/i18n';

import { useTypedTerm } from '../frame/use-typed-term';

export function SearchBar({ initialSearch }: { initialSearch?: string }) {
  const dispatch = useAppDispatch();
  const { text, changeText, showTerm } = useTypedTerm(
    (searchTerm) => void dispatch(searchTerm ? setSearchTerm({ searchTerm }) : clearSearchTerm()),
    initialSearch,
  );

  // Clearing the filters takes the term with it.
  const term = useAppSelector(selectEdiblesSearchTerm) ?? '';
  useEffect(() => showTerm(term), [term, showTerm]);

  const input = useRef<TextInput>(null);
  useEffect(() => afterInteractions(() => input.current?.focus()), []);

  return (
    <DSTextField
      ref={input}
      variant="secondary"
      textInputLeftIcon="Search"
      placeholder={t('foods.search-bar')}
      value={text}
      onChangeText={changeText}
    />
  );
}
