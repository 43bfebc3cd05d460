import type { ViewStyle } from 'react-native';

import { DSBorderRadius, DSGrid } from '../tokens/spacing';

/** Minimum size of the picture, in points. It is larger in a taller strip. */
export const pictureSizes = {
  s: { width: 72, height: 56 },
  m: { width: 72, height: 72 },
  l: { width: 110, height: 142 },
} as const;

export type StripVariant = keyof typeof pictureSizes;
export type BorderStyle = 'none' | 'rounded';

interface StripStyles {
  strip: ViewStyle;
  content: ViewStyle;
  picture: ViewStyle;
  text: ViewStyle;
}

/** Width that the chevron needs at the right edge. */
const CHEVRON_SPACE = DSGrid[24];

const textGaps = { s: DSGrid[8], m: DSGrid[12], l: DSGrid[12] } as const;
const roundedCorners = { s: DSBorderRadius[8], m: DSBorderRadius[8], l: DSBorderRadius[12] } as const;

/**
 * Returns the styles of a strip, by the side on which its picture is, and by whether the text overlaps the
 * picture.
 */
export function variantStyleMap(variant: StripVariant, borderStyle: BorderStyle) {
  const radius = borderStyle === 'rounded' ? roundedCorners[variant] : 0;
  const gap = textGaps[variant];
  const pictureAtRight = { borderTopRightRadius: radius, borderBottomRightRadius: radius };
  const pictureAtLeft = { borderTopLeftRadius: radius, borderBottomLeftRadius: radius };
  const overlapped = { bottom: 0, position: 'absolute', top: 0 } as const;
  const stripAtRight = { borderRadius: radius, paddingLeft: DSGrid[16] };
  const stripAtLeft = { borderRadius: radius, paddingRight: DSGrid[16] };

  return {
    right: {
      beside: {
        strip: stripAtRight,
        content: { flexDirection: 'row-reverse', justifyContent: 'space-between' },
        picture: pictureAtRight,
        text: { marginRight: gap },
      },
      overlapping: {
        strip: stripAtRight,
        content: { flexDirection: 'row' },
        picture: { ...pictureAtRight, ...overlapped, right: 0 },
        text: { marginRight: CHEVRON_SPACE + gap },
      },
    },
    left: {
      beside: {
        strip: stripAtLeft,
        content: { flexDirection: 'row' },
        picture: pictureAtLeft,
        text: { marginLeft: DSGrid[12], marginRight: CHEVRON_SPACE + gap },
      },
      overlapping: {
        strip: stripAtLeft,
        content: { flexDirection: 'row' },
        picture: { ...pictureAtLeft, ...overlapped, left: 0 },
        text: { marginLeft: DSGrid[16], marginRight: CHEVRON_SPACE + gap },
      },
    },
  } satisfies Record<'left' | 'right', Record<'beside' | 'overlapping', StripStyles>>;
}
