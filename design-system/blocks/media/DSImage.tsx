import { Image, type ImageContentFit, type ImageProps } from 'expo-image';
import { memo, useMemo, useState } from 'react';
import { StyleSheet, type ImageSourcePropType, type ImageStyle, type StyleProp } from 'react-native';

import { DSColumn } from '../../base/DSColumn';
import { useSecondChance } from '../../base/second-chance';
import { DSOverlay } from '../visuals/DSOverlay';
import { DSRectLoader } from '../visuals/DSRectLoader';
import { VectorImage } from './VectorImage';

const fits = {
  cover: 'cover',
  contain: 'contain',
  stretch: 'fill',
  center: 'scale-down',
} satisfies Record<string, ImageContentFit>;

export interface DSImageProps extends Omit<
  ImageProps,
  'source' | 'resizeMode' | 'contentFit' | 'style' | 'onError'
> {
  /** A picture from the app's assets, or a URL with optional headers. */
  source?: ImageSourcePropType;
  resizeMode?: keyof typeof fits;
  style?: StyleProp<ImageStyle>;
  /**
   * Called when loading fails. The picture may still appear later, because loading is retried automatically.
   */
  onError?: () => void;
  /** True while the caller is still loading `source`. Shows a placeholder. */
  isLoading?: boolean;
  /** If true, darkens the picture, so that text on it is readable. */
  isOverlayEnabled?: boolean;
}

export const DSImage = memo(function DSImage({
  source,
  resizeMode = 'cover',
  style,
  isLoading = false,
  isOverlayEnabled = false,
  accessibilityLabel = '',
  onLoad,
  onError,
  ...props
}: DSImageProps) {
  const [failures, setFailures] = useState(0);
  const [attempt, setAttempt] = useState(0);
  useSecondChance(failures > attempt, () => setAttempt((tried) => tried + 1));
  // Callers often create a new `source` object in each render. Without this, the picture would be loaded
  // again each time.
  const sourceText = JSON.stringify(source ?? null);
  const picture = useMemo(() => JSON.parse(sourceText) as ImageSourcePropType | null, [sourceText]);

  if (isLoading) {
    return (
      <DSColumn style={[style, styles.frame]}>
        <DSRectLoader />
      </DSColumn>
    );
  }

  const imageStyle = isOverlayEnabled ? StyleSheet.absoluteFill : style;
  const vectorUri = getVectorUri(picture);
  const noteFailure = () => {
    setFailures(attempt + 1);
    onError?.();
  };
  const image = vectorUri ? (
    <VectorImage
      {...props}
      key={attempt}
      uri={vectorUri}
      onError={noteFailure}
      accessibilityLabel={accessibilityLabel}
      style={imageStyle}
    />
  ) : (
    <Image
      {...props}
      key={attempt}
      source={picture}
      onError={noteFailure}
      onLoad={onLoad}
      contentFit={fits[resizeMode]}
      // When a list reuses this component, it is empty until the new picture has loaded. Without the key, it
      // would show the old picture until then.
      recyclingKey={sourceText}
      accessibilityLabel={accessibilityLabel}
      style={imageStyle}
    />
  );
  if (!isOverlayEnabled) return image;

  return (
    <DSColumn style={[style, styles.frame]}>
      {image}
      <DSOverlay />
    </DSColumn>
  );
});

function getVectorUri(source: ImageSourcePropType | null) {
  const uri = source && typeof source === 'object' && 'uri' in source ? source.uri : undefined;
  return uri?.endsWith('.svg') ? uri : undefined;
}

const styles = StyleSheet.create({ frame: { overflow: 'hidden' } });
