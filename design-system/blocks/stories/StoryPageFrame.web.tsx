import { useEffect, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { announce } from '../../base/announce';
import type { StoryPageFrameProps } from './StoryPageFrame';

export function StoryPageFrame({ isCurrent, ...props }: StoryPageFrameProps) {
  const frame = useRef<View>(null);
  const wasCurrent = useRef(isCurrent);

  useLayoutEffect(() => {
    (frame.current as unknown as HTMLElement).inert = !isCurrent;
  }, [isCurrent]);

  useEffect(() => {
    const isTurnedTo = isCurrent && !wasCurrent.current;
    wasCurrent.current = isCurrent;
    if (!isTurnedTo) return;
    const page = frame.current as unknown as HTMLElement;
    const heading = page.querySelector('[role=heading]');
    const title = heading?.getAttribute('aria-label') || (heading ?? page).textContent;
    page.setAttribute('aria-label', title);
    const focused = document.activeElement;
    // If the focus was on the previous page, it moves to this one. Otherwise it would be lost.
    if (focused === document.body || focused?.closest('[inert]')) page.focus({ preventScroll: true });
    else announce(title);
  }, [isCurrent]);

  return <View {...props} ref={frame} role="group" tabIndex={-1} style={[props.style, styles.frame]} />;
}

const styles = StyleSheet.create({ frame: { outlineWidth: 0 } });
