import { useEffect, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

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
    const focused = document.activeElement;
    // A focus that stood in the page before is lost there.
    const isFocusLost = focused === document.body || focused?.closest('[inert]');
    if (isTurnedTo && isFocusLost) {
      (frame.current as unknown as HTMLElement).focus({ preventScroll: true });
    }
  }, [isCurrent]);

  return <View {...props} ref={frame} tabIndex={-1} style={[props.style, styles.frame]} />;
}

const styles = StyleSheet.create({ frame: { outlineWidth: 0 } });
