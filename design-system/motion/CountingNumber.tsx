import { useEffect, useRef, useState, type ComponentProps } from 'react';

import { prefersReducedMotion } from '~/platform/reduced-motion/prefers-reduced-motion';

import { DSText } from '../blocks/text/DSText';

interface Props extends Omit<ComponentProps<typeof DSText>, 'children'> {
  to: number;
  /** Duration of the count, in milliseconds. */
  lasts: number;
}

/**
 * Shows a whole number that counts from 0 to `to`. If `to` changes, it counts on from the number that is
 * shown.
 */
export function CountingNumber({ to, lasts, style, ...props }: Props) {
  const [shown, setShown] = useState(0);
  const reached = useRef(0);

  useEffect(() => {
    const from = reached.current;
    const startedAt = performance.now();
    const count = () => {
      const share = prefersReducedMotion() ? 1 : Math.min(1, (performance.now() - startedAt) / lasts);
      reached.current = Math.round(from + (to - from) * share);
      setShown(reached.current);
      if (share < 1) frame = requestAnimationFrame(count);
    };
    let frame = requestAnimationFrame(count);
    return () => cancelAnimationFrame(frame);
  }, [to, lasts]);

  return (
    <DSText {...props} style={[{ fontVariant: ['tabular-nums'] }, style]}>
      {shown}
    </DSText>
  );
}
