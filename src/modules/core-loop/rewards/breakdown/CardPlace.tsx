import { DSGrid } from 'design-system';
import { useState, type ReactNode } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

import { prefersReducedMotion } from '~/platform/reduced-motion/prefers-reduced-motion';

const OPENING_MS = 300;

interface Props {
  /** A newer card lies over the older ones while they give way. */
  number: number;
  children: ReactNode;
}

/** The place of a card on top of the list: it opens while the card comes in. */
export function CardPlace({ number, children }: Props) {
  const [height] = useState(() => new Animated.Value(0));
  const [isOpen, setIsOpen] = useState(prefersReducedMotion);

  function openUpTo(cardHeight: number) {
    // The neighbours move too, which a phone's own driver can't do.
    const options = {
      toValue: cardHeight,
      duration: OPENING_MS,
      easing: Easing.linear,
      useNativeDriver: false,
    };
    Animated.timing(height, options).start(() => setIsOpen(true));
  }

  return (
    <Animated.View style={[{ zIndex: number }, !isOpen && { height }]}>
      <View
        style={[styles.card, !isOpen && styles.incoming]}
        onLayout={isOpen ? undefined : ({ nativeEvent }) => openUpTo(nativeEvent.layout.height)}
      >
        {children}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: { paddingBottom: DSGrid[12] },
  incoming: { left: 0, position: 'absolute', right: 0, top: 0 },
});
