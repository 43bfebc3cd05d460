import { useEffect } from 'react';

import type { TapFilterProps } from '.';

/** Controls are pressed by the click that ends a tap, or that stands for a key. */
export function TapFilter({ isLeftOut, children }: TapFilterProps) {
  useEffect(() => {
    const filter = (click: MouseEvent) => {
      if (!isLeftOut({ x: click.clientX, y: click.clientY, at: click.timeStamp })) return;
      click.stopPropagation();
      click.preventDefault();
    };
    document.addEventListener('click', filter, true);
    return () => document.removeEventListener('click', filter, true);
  }, [isLeftOut]);
  return children;
}
