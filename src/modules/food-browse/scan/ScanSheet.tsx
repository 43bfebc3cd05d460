import { DSColors, DSGrid, Touchable } from 'design-system';
import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { LowerLayer } from '~/platform/layers/LowerLayer';
import { UpperLayer } from '~/platform/layers/UpperLayer';
import { HeightSheet } from '~/shared/bottom-modal/HeightSheet';

import { ScanResult } from './ScanResult';
import type { FoodScan } from './use-food-scan';

interface Props {
  /** Missing before the first scan, and after the sheet was closed. */
  scan?: FoodScan;
  onClose: () => void;
}

/**
 * A sheet over the camera with the result of a scan. It stays mounted while it is closed, so that it opens at
 * once.
 */
export function ScanSheet({ scan, onClose }: Props) {
  const [position] = useState(() => new Animated.Value(0));
  // While the sheet closes, it still shows the last scan.
  const [shown, setShown] = useState<FoodScan>({ state: 'LOADING' });
  if (scan && scan !== shown) setShown(scan);
  const isOpen = scan !== undefined;
  return (
    <UpperLayer isOpen={isOpen} onLeave={onClose} isLeaving={false}>
      <LowerLayer isCovered={!isOpen}>
        <Touchable accessible={false} onPress={onClose} style={StyleSheet.absoluteFill} />
        <HeightSheet
          heights={heightsOf(shown)}
          firstIndex={1}
          isClosed={!isOpen}
          position={position}
          onRest={(index) => {
            if (isOpen && index <= 0) onClose();
          }}
          isContentLocked={shown.state === 'LOADING'}
          grip={<Chevron position={position} isFaint={shown.state === 'LOADING'} />}
        >
          <ScanResult scan={shown} onClose={onClose} />
        </HeightSheet>
      </LowerLayer>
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

/** Handle of the sheet. Flat at first, and points down after the member has pulled the sheet up. */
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
  // Makes the ends of the two bars meet.
  chevron: { flexDirection: 'row', gap: -DSGrid[2] },
  faint: { backgroundColor: DSColors.surfaceTertiary },
});
