import { DSBorderRadius, DSColors, DSImage, DSPressableScale, DSRectLoader } from 'design-system';
import type { DSPressableScaleProps } from 'design-system/blocks/touch/DSPressableScale';
import type { ReactNode } from 'react';
import { StyleSheet, View, type ImageSourcePropType, type StyleProp, type ViewStyle } from 'react-native';

interface Props extends Omit<DSPressableScaleProps, 'children' | 'style'> {
  backgroundImageSource?: ImageSourcePropType;
  children?: ReactNode;
  minHeight?: number;
  backgroundColor?: keyof typeof DSColors;
  style?: StyleProp<ViewStyle>;
  isLoading?: boolean;
  shouldSuppressPressAnimation?: boolean;
  /** Opacity of the black layer between the picture and the content. */
  overlayOpacity?: number;
  borderRadius?: number;
}

/** A card with a picture in the background. */
export function ProgramBaseCard({
  backgroundImageSource,
  children,
  minHeight,
  backgroundColor = 'secondaryBrandDefault',
  style,
  isLoading = false,
  shouldSuppressPressAnimation = false,
  overlayOpacity = 0.4,
  borderRadius = DSBorderRadius[16],
  ...pressableProps
}: Props) {
  if (isLoading) {
    return (
      <View style={{ minHeight: minHeight ?? LOADING_HEIGHT }}>
        <DSRectLoader />
      </View>
    );
  }
  return (
    <DSPressableScale
      {...pressableProps}
      scale={shouldSuppressPressAnimation ? 1 : undefined}
      style={[
        styles.card,
        { backgroundColor: DSColors[backgroundColor], borderRadius },
        Boolean(minHeight) && { minHeight },
        style,
      ]}
    >
      {backgroundImageSource ? (
        <View style={[StyleSheet.absoluteFill, styles.ground, { borderRadius }]}>
          <DSImage source={backgroundImageSource} style={StyleSheet.absoluteFill} />
          <View style={[StyleSheet.absoluteFill, styles.shade, { opacity: overlayOpacity }]} />
        </View>
      ) : null}
      {children}
    </DSPressableScale>
  );
}

const LOADING_HEIGHT = 240;

const styles = StyleSheet.create({
  card: { overflow: 'hidden' },
  ground: { overflow: 'hidden' },
  shade: { backgroundColor: '#000' },
});
