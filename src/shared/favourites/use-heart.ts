import { useState } from 'react';

/** A heart that shows what the member chose until the change has ended; it takes no press in between. */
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
