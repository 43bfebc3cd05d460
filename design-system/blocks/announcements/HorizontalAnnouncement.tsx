import { useState, type ReactNode } from 'react';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { DSRow } from '../../base/DSRow';
import { DSImage } from '../media/DSImage';
import { DSText } from '../text/DSText';
import { DSTextBlock } from '../text/DSTextBlock';
import { useMeasureScale } from '../text/use-measure-scale';
import { colorPalette } from '../tokens/colors';
import { DSGrid } from '../tokens/spacing';
import { OptionalTouchable } from '../utils/OptionalTouchable';
import { pictureSizes, variantStyleMap, type BorderStyle } from './announcement-styles';
import { ChevronIcon } from './ChevronIcon';
import { StripButton, type StripButtonProps } from './StripButton';

interface Picture {
  source: ImageSourcePropType;
  position?: 'left' | 'right';
  /** If true, the text can cover part of the picture. */
  overlap?: boolean;
}

type Content =
  | { variant: 's'; body: string; image?: Picture }
  | { variant: 'm'; title?: string; body?: string; image?: Picture }
  | { variant: 'l'; title?: string; body?: string; image?: Picture; button: StripButtonProps }
  | { variant: 'custom'; children: ReactNode };

export interface HorizontalAnnouncementProps {
  content: Content;
  onPress?: () => void;
  backgroundColor?: string;
  borderStyle?: BorderStyle;
  testID?: string;
  accessibilityLabel?: string;
  accessibilityHint?: string;
}

/** A strip with a text, a picture and a chevron. */
export function HorizontalAnnouncement({
  content,
  onPress,
  backgroundColor = colorPalette.brand.yellow[300],
  borderStyle = 'none',
  testID,
  accessibilityLabel,
  accessibilityHint,
}: HorizontalAnnouncementProps) {
  const [height, setHeight] = useState<number>();
  const isEnlarged = useMeasureScale() > 1;
  const control = { onPress, testID, accessibilityLabel, accessibilityHint };

  if (content.variant === 'custom') {
    return (
      <OptionalTouchable {...control} style={styles.banner}>
        {content.children}
      </OptionalTouchable>
    );
  }

  const { variant, image } = content;
  const { position = 'right', overlap = false } = image ?? {};
  const place = variantStyleMap(variant, borderStyle)[position][overlap ? 'overlapping' : 'beside'];
  const smallest = pictureSizes[variant];
  const pictureSize = {
    width: ((height ?? smallest.height) * smallest.width) / smallest.height,
    minHeight: overlap ? undefined : smallest.height,
  };

  return (
    // Controls can't contain other controls. If there is a button inside, only the button is one for screen
    // readers.
    <OptionalTouchable {...control} accessible={variant !== 'l'} style={styles.banner}>
      <DSRow
        // Keeps the first height. If the picture grew with the strip, it would leave less room for the text,
        // and the strip would grow again.
        onLayout={({ nativeEvent }) => setHeight((first) => first ?? nativeEvent.layout.height)}
        style={[place.strip, { backgroundColor }]}
      >
        <View style={[styles.content, place.content]}>
          {image ? (
            <DSImage
              source={image.source}
              // With enlarged texts, the strip is so high that `cover` would cut off the sides of the
              // picture.
              resizeMode={isEnlarged && !overlap ? 'contain' : 'cover'}
              style={[styles.picture, place.picture, pictureSize]}
            />
          ) : null}
          <View style={[styles.text, place.text, !image && styles.textAlone]}>
            {variant === 's' ? (
              <DSText
                typography="p3Light"
                numberOfLines={isEnlarged ? undefined : 2}
                isMarkdownEnabled
                shouldVerticalAlignCenter
              >
                {content.body}
              </DSText>
            ) : (
              <DSTextBlock size="S" title={content.title} body={content.body} isMarkdownEnabled />
            )}
            {variant === 'l' ? (
              <StripButton {...content.button} isOverPicture={overlap && position === 'left'} />
            ) : null}
          </View>
        </View>
        <ChevronIcon isAtTop={variant === 'l'} />
      </DSRow>
    </OptionalTouchable>
  );
}

const styles = StyleSheet.create({
  banner: { width: '100%' },
  content: { width: '100%' },
  picture: { alignSelf: 'stretch', maxWidth: '40%' },
  text: { flexShrink: 1, justifyContent: 'center', paddingVertical: DSGrid[16] },
  textAlone: { flexGrow: 1, marginRight: DSGrid[48] },
});
