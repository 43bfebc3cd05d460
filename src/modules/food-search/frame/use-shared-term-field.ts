import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useLayoutEffect } from 'react';
import { useStore } from 'react-redux';

import type { RootState } from '~/store/root-reducer';
import { rawSearchTerm, setIsNotSearching, setSearchFilter, setSearchTerm } from '~/store/slices/search';
import { useAppNavigation } from '~/utils/navigation';

import { useTypedTerm } from './use-typed-term';

/** The search screens share one term: the one in the field of the screen that is in view. */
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

  const handOnOwn = useEffectEvent(() => handOn(text));
  const isInView = useIsFocused();
  // Before anything on this screen looks for the term of another one.
  useLayoutEffect(() => {
    if (isInView) handOnOwn();
  }, [isInView]);

  // Heard at once: whoever ends a search may lead to another screen in the same breath.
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
