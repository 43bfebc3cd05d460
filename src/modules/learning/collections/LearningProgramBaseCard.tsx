import { DSColors, DSGrid, DSImage, DSPressableScale } from 'design-system';
import { useBusyPress, type PressHandler } from 'design-system/base/use-busy-press';
import type { ReactNode } from 'react';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';

interface Props {
  /** The card ignores presses until it has settled. */
  onPress: PressHandler;
  backgroundImageSource?: ImageSourcePropType;
  shouldSuppressPressAnimation: boolean;
  children: ReactNode;
}

/** A large card to press, over a picture. */
export function LearningProgramBaseCard({
  onPress,
  backgroundImageSource,
  shouldSuppressPressAnimation,
  children,
}: Props) {
  const { isBusy, press } = useBusyPress(onPress);
  return (
    <DSPressableScale
      disabled={isBusy}
      scale={isBusy || shouldSuppressPressAnimation ? 1 : undefined}
      onPress={press}
      style={styles.card}
      testID="learning-base-card-container"
    >
      {backgroundImageSource ? (
        <>
          <DSImage
            source={backgroundImageSource}
            resizeMode="cover"
            style={StyleSheet.absoluteFill}
            testID="background-image"
          />
          <View style={styles.shade} />
        </>
      ) : null}
      {children}
    </DSPressableScale>
  );
}

const styles = StyleSheet.create({
  card: {
    backgroundColor: DSColors.secondaryBrandDefault,
    borderRadius: DSGrid[24],
    minHeight: 320,
    overflow: 'hidden',
    padding: DSGrid[24],
  },
  shade: { ...StyleSheet.absoluteFill, backgroundColor: '#00000066' },
});
