import { useCallback, useEffect, useRef, useState } from 'react';

import { useAppNavigation } from '~/utils/navigation';

/** Milliseconds without a key before what was typed is searched for. */
const TYPING_PAUSE_MS = 350;

/** The text of a search field, which is handed on when the member pauses, and at once when it is emptied. */
export function useTypedTerm(onTerm: (term: string) => void, initialText = '') {
  const navigation = useAppNavigation();
  const [text, setText] = useState(initialText);
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);

  const forgetPause = useCallback(() => {
    clearTimeout(pause.current);
    pause.current = undefined;
  }, []);
  useEffect(() => forgetPause, [forgetPause]);

  const changeText = (typed: string) => {
    // A phone reports late what was typed before another screen came.
    if (!navigation.isFocused()) return;
    forgetPause();
    setText(typed);
    if (typed === '') return onTerm('');
    pause.current = setTimeout(() => {
      forgetPause();
      if (navigation.isFocused()) onTerm(typed);
    }, TYPING_PAUSE_MS);
  };

  /** Shows a term that came from elsewhere. What is being typed goes before it. */
  const showTerm = useCallback((term: string) => {
    if (pause.current === undefined) setText(term);
  }, []);

  return { text, changeText, showTerm };
}
