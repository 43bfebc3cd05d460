import { DSColumn } from '../../base/DSColumn';
import { DSSpacer } from '../../base/DSSpacer';
import type { ColorRole } from '../tokens/colors';
import type { TypographyName } from '../tokens/typography';
import { notEmpty } from '../utils/not-empty';
import { DSText } from './DSText';

export type TextBlockSize = 'XL' | 'L' | 'M' | 'S' | 'XS' | 'XXS';
type Part = 'label' | 'title' | 'body';

export const DSTextBlockSizesTypographyMap: Record<TextBlockSize, Record<Part, TypographyName>> = {
  XL: { label: 'p2Light', title: 'nantesH3Light', body: 'p1Light' },
  L: { label: 'p2Light', title: 'nantesH5Light', body: 'p2Light' },
  M: { label: 'p2Light', title: 'nantesH6Light', body: 'p2Light' },
  S: { label: 'p3Light', title: 'nantesP1Light', body: 'p3Light' },
  XS: { label: 'p4Light', title: 'p2Regular', body: 'p4Light' },
  XXS: { label: 'p4Light', title: 'p3Regular', body: 'p4Light' },
};

const quietColors = { label: 'textSecondary', title: 'textPrimary', body: 'textSecondary' } as const;

export const DSTextBlockColorMap: Record<TextBlockSize, Record<Part, ColorRole>> = {
  XL: { label: 'textPrimary', title: 'textPrimary', body: 'textPrimary' },
  L: { label: 'textPrimary', title: 'textPrimary', body: 'textSecondary' },
  M: quietColors,
  S: quietColors,
  XS: quietColors,
  XXS: quietColors,
};

const gaps: Record<TextBlockSize, number> = { XL: 8, L: 8, M: 6, S: 4, XS: 2, XXS: 4 };

interface Props {
  size: TextBlockSize;
  label?: string;
  title?: string;
  body?: string;
  isCentered?: boolean;
  shouldUseTextColorInverse?: boolean;
  titleNumberOfLines?: number;
  isMarkdownEnabled?: boolean;
  /** The texts get this id, followed by "-label", "-title" or "-body". */
  testID?: string;
}

/** Shows a label, a title and a body below each other. Each of them is optional. */
export function DSTextBlock({
  size,
  label,
  title,
  body,
  isCentered = false,
  shouldUseTextColorInverse = false,
  titleNumberOfLines,
  isMarkdownEnabled,
  testID,
}: Props) {
  const textOf = (part: Part, text: string, numberOfLines?: number) => (
    <DSText
      typography={DSTextBlockSizesTypographyMap[size][part]}
      color={shouldUseTextColorInverse ? 'textInverse' : DSTextBlockColorMap[size][part]}
      textAlign={isCentered ? 'center' : 'left'}
      numberOfLines={numberOfLines}
      isMarkdownEnabled={isMarkdownEnabled}
      accessibilityRole={part === 'title' ? 'header' : 'text'}
      testID={testID && `${testID}-${part}`}
    >
      {text}
    </DSText>
  );
  // An empty string isn't shown, but the gap after it remains. This way, neighbouring text blocks line up.
  const gap = <DSSpacer size={gaps[size]} orientation="column" />;

  return (
    <DSColumn>
      {label ? textOf('label', label) : null}
      {title && notEmpty(label) ? gap : null}
      {title ? textOf('title', title, titleNumberOfLines) : null}
      {body && (notEmpty(title) || notEmpty(label)) ? gap : null}
      {body ? textOf('body', body) : null}
    </DSColumn>
  );
}
