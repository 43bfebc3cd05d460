import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useLayoutEffect } from 'react';
import { useStore } from 'react-redux';

import type { RootState } from '~/store/root-reducer';
import { rawSearchTerm, setIsNotSearching, setSearchFilter, setSearchTerm } from '~/store/slices/search';
import { useAppNavigation } from '~/utils/navigation';

import { useTypedTerm } from './use-typed-term';

/**
 * Connects a search field with the term in the store, which all search screens share. The screen in focus
 * sets the term.
 */
export function useSharedTermField() {
  const { dispatch, getState, subscribe } = useStore<RootState>();
  const navigation = useAppNavigation();

  const handOn = (term: string) => {
    if (term === '') {
      dispatch(setIsNotSearching());
      dispatch(setSearchFilter(undefined));
    }
    dispatch(setSearchTerm(term));
  };
  const { text, changeText, showTerm } = useTypedTerm(handOn);

  const shareOwnTerm = useEffectEvent(() => handOn(text));
  const isInView = useIsFocused();
  // A layout effect, so that this screen never searches for the term of another one.
  useLayoutEffect(() => {
    if (isInView) shareOwnTerm();
  }, [isInView]);

  // Subscribes to the store directly. The term may be cleared just before another screen opens. After the
  // next render, this screen would no longer be in focus and would miss it.
  useEffect(() => {
    let term = rawSearchTerm(getState());
    return subscribe(() => {
      const before = term;
      term = rawSearchTerm(getState());
      if (term !== before && navigation.isFocused()) showTerm(term);
    });
  }, [getState, subscribe, navigation, showTerm]);

  return { text, changeText };
}
