import { useCallback, useEffect, useRef, useState } from 'react';

import { useAppNavigation } from '~/utils/navigation';

/** Time without typing before the search starts. */
const TYPING_PAUSE_MS = 350;

/** State of a search field. Calls `onTerm` when the member pauses, and at once when the field is emptied. */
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
    // A phone can report typed text after another screen has opened.
    if (!navigation.isFocused()) return;
    forgetPause();
    setText(typed);
    if (typed === '') return onTerm('');
    pause.current = setTimeout(() => {
      forgetPause();
      if (navigation.isFocused()) onTerm(typed);
    }, TYPING_PAUSE_MS);
  };

  /** Shows a term that was set elsewhere, unless the member is typing. */
  const showTerm = useCallback((term: string) => {
    if (pause.current === undefined) setText(term);
  }, []);

  return { text, changeText, showTerm };
}
