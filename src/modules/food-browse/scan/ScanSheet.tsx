import { DSColors, DSGrid } from 'design-system';
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';

import { UpperLayer } from '~/platform/layers/UpperLayer';
import { HeightSheet } from '~/shared/bottom-modal/HeightSheet';
import { EXIT_MS } from '~/shared/bottom-modal/use-swipe-down';

import { ScanResult } from './ScanResult';
import type { FoodScan } from './use-food-scan';

interface Props {
  scan: FoodScan;
  onClose: () => void;
}

/** Rises over the camera's picture with what a scan has come to. At its lowest height it is closed. */
export function ScanSheet({ scan, onClose }: Props) {
  const [position] = useState(() => new Animated.Value(1));
  const [isLeaving, setIsLeaving] = useState(false);
  const leave = () => setIsLeaving(true);
  // A sheet that is just changing its heights doesn't go down when told to.
  const close = useEffectEvent(onClose);
  useEffect(() => {
    if (!isLeaving) return;
    const timer = setTimeout(() => close(), EXIT_MS);
    return () => clearTimeout(timer);
  }, [isLeaving]);
  return (
    <UpperLayer onLeave={leave} isLeaving={isLeaving}>
      <Pressable accessible={false} tabIndex={-1} onPress={leave} style={StyleSheet.absoluteFill} />
      <HeightSheet
        heights={heightsOf(scan)}
        firstIndex={1}
        position={position}
        resetKey={String(isLeaving)}
        onRest={(index) => {
          if (index <= 0) onClose();
        }}
        grip={<Chevron position={position} isFaint={scan.state === 'LOADING'} />}
      >
        <ScanResult scan={scan} onClose={onClose} />
      </HeightSheet>
    </UpperLayer>
  );
}

const CLOSED = '1%';

function heightsOf(scan: FoodScan): (number | string)[] {
  switch (scan.state) {
    case 'FAILURE':
      return [CLOSED, 450];
    case 'ERROR':
      return [CLOSED, 300];
    case 'SUCCESS':
      return [CLOSED, scan.foods.length > 1 ? 300 : 200, '65%'];
    case 'LOADING':
      return [CLOSED, 200, '65%'];
  }
}

/** Points to where the sheet can go: up from its lowest height, down from its highest. */
function Chevron({ position, isFaint }: { position: Animated.Value; isFaint: boolean }) {
  const turn = (lowest: string, highest: string) => ({
    transform: [
      {
        rotate: position.interpolate({
          inputRange: [0, 1, 2],
          outputRange: [lowest, '0deg', highest],
          extrapolate: 'clamp',
        }),
      },
    ],
  });
  const bar = [styles.bar, isFaint && styles.faint];
  return (
    <View style={styles.chevron}>
      <Animated.View style={[bar, turn('-30deg', '30deg')]} />
      <Animated.View style={[bar, turn('30deg', '-30deg')]} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { backgroundColor: DSColors.surfaceInverse, borderRadius: 2, height: DSGrid[4], width: DSGrid[12] },
  // The ends of the two meet.
  chevron: { flexDirection: 'row', gap: -DSGrid[2] },
  faint: { backgroundColor: DSColors.surfaceTertiary },
});
