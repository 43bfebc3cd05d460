import { DSGrid } from 'design-system';
import { useState, type ReactNode } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

import { prefersReducedMotion } from '~/platform/reduced-motion/prefers-reduced-motion';

const OPENING_MS = 300;

interface Props {
  /** Newer cards have higher numbers, and lie over the older ones while these move down. */
  number: number;
  children: ReactNode;
}

/** Makes room for a new card at the top of the list while the card slides in. */
export function CardPlace({ number, children }: Props) {
  const [height] = useState(() => new Animated.Value(0));
  const [isOpen, setIsOpen] = useState(prefersReducedMotion);

  function openUpTo(cardHeight: number) {
    // The native driver can't animate a height.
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
