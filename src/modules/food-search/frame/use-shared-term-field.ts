import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { rawSearchTerm, setIsNotSearching, setSearchFilter, setSearchTerm } from '~/store/slices/search';
import { useAppDispatch, useAppSelector } from '~/store/store';
import { useAppNavigation } from '~/utils/navigation';

import { useTypedTerm } from './use-typed-term';

/** The search screens share one term: the one in the field of the screen that is in view. */
export function useSharedTermField() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();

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

  return { text, changeText };
}
