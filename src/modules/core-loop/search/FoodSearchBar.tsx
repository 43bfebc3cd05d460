import { DSTextField } from 'design-system';
import { useEffect, useRef, useState } from 'react';
import type { TextInput } from 'react-native';

import { afterInteractions } from '~/platform/deferred-work';
import { clearFoodSearchTerm, setFoodSearchTerm } from '~/store/slices/core-loop';
import { useAppDispatch } from '~/store/store';
import '~/translations/en/meal-confirmation';
import { t } from '~/translations/i18n';

/** The search starts when the member hasn't typed for this time. */
const TYPING_PAUSE_MS = 350;

export function FoodSearchBar() {
  const dispatch = useAppDispatch();
  const input = useRef<TextInput>(null);
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [text, setText] = useState('');

  useEffect(() => afterInteractions(() => input.current?.focus()), []);
  useEffect(() => () => clearTimeout(pause.current), []);

  const changeText = (typed: string) => {
    setText(typed);
    clearTimeout(pause.current);
    if (typed === '') dispatch(clearFoodSearchTerm());
    else pause.current = setTimeout(() => dispatch(setFoodSearchTerm(typed)), TYPING_PAUSE_MS);
  };

  return (
    <DSTextField
      ref={input}
      variant="primary"
      textInputLeftIcon="Search"
      placeholder={t('meal-confirmation-search-screen.search-bar-placeholder')}
      value={text}
      onChangeText={changeText}
    />
  );
}
