import { useState } from 'react';

/**
 * Returns the state of a heart, and the function for its button. Until `change` has ended, the heart shows
 * the new value and ignores presses.
 */
export function useHeart(isFavourite: boolean, change: (isFavourite: boolean) => Promise<unknown>) {
  const [chosen, setChosen] = useState<boolean>();
  const press = async () => {
    if (chosen !== undefined) return;
    setChosen(!isFavourite);
    await change(!isFavourite);
    setChosen(undefined);
  };
  return { isFavourite: chosen ?? isFavourite, press };
}
