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
  /** A picture of the app, or an address, perhaps with headers. */
  source?: ImageSourcePropType;
  resizeMode?: keyof typeof fits;
  style?: StyleProp<ImageStyle>;
  /** It is tried again by itself, and may load later. */
  onError?: () => void;
  /** The caller doesn't know the picture yet. */
  isLoading?: boolean;
  /** Darkens the picture, for text that lies on it. */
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
  // Callers write their sources anew at each draw, and what is new would be fetched again.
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
      // A row of a list that is used again shows nothing rather than the picture of another row.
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
