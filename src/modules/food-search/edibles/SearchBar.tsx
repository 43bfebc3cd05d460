import type { ScrollOffset } from 'design-system/blocks/screen/scroll-offset';
import { useEffect } from 'react';

import { clearSearchTerm, selectEdiblesSearchTerm, setSearchTerm } from '~/store/slices/edibles-search';
import { useAppDispatch, useAppSelector } from '~/store/store';
import { useAppNavigation } from '~/utils/navigation';

import { FoodsSearchField } from '../frame/FoodsSearchField';
import { useTypedTerm } from '../frame/use-typed-term';

interface Props {
  initialSearch?: string;
  scrollY: ScrollOffset;
}

export function SearchBar({ initialSearch, scrollY }: Props) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { text, changeText, showTerm } = useTypedTerm(
    (searchTerm) => void dispatch(searchTerm ? setSearchTerm({ searchTerm }) : clearSearchTerm()),
    initialSearch,
  );

  // The term can also be cleared elsewhere, together with the filters.
  const term = useAppSelector(selectEdiblesSearchTerm) ?? '';
  useEffect(() => showTerm(term), [term, showTerm]);

  return (
    <FoodsSearchField
      text={text}
      onChangeText={changeText}
      onCancel={() => navigation.goBack()}
      scrollY={scrollY}
    />
  );
}
