import { Moving } from 'design-system';
import type { Motion } from 'design-system/motion/motion';
import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { hideAccessibilityElement } from '~/platform/screen-reader/hide-accessibility-element';

/** Milliseconds after which the old content is unmounted. `leave` has to end before that. */
const LEAVING_MS = 500;

interface Props {
  /** When this changes, the old content leaves and the new content enters. Other updates aren't animated. */
  id: string;
  enter?: Motion;
  leave?: Motion;
  /** Milliseconds before the new content enters. */
  pause?: number;
  children: ReactNode;
}

export function CrossFade({ id, enter = fadeIn, leave = fadeOut, pause = 0, children }: Props) {
  const [shown, setShown] = useState({ id, children });
  const [leaving, setLeaving] = useState<ReactNode>(null);
  if (shown.children !== children) {
    setShown({ id, children });
    if (shown.id !== id) setLeaving(shown.children);
  }

  useEffect(() => {
    if (!leaving) return;
    const timer = setTimeout(() => setLeaving(null), LEAVING_MS);
    return () => clearTimeout(timer);
  }, [leaving]);

  return (
    <View>
      <Moving key={id} motion={enter} delay={pause}>
        {children}
      </Moving>
      {leaving ? (
        <Moving key={`before ${id}`} motion={leave} style={styles.leaving} {...hideAccessibilityElement}>
          {leaving}
        </Moving>
      ) : null}
    </View>
  );
}

const fadeIn: Motion = { opacity: [0, { to: 1, lasts: 600 }] };
const fadeOut: Motion = { opacity: [1, { to: 0, lasts: 300 }] };

const styles = StyleSheet.create({
  leaving: { left: 0, pointerEvents: 'none', position: 'absolute', right: 0, top: 0 },
});
