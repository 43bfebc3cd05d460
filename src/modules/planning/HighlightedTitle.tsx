import { DSText } from 'design-system';

import { TaggedText } from '~/translations/TaggedText';
import type { TranslationKey } from '~/translations/types';

/** A title in which the highlighted words are italic. */
export const HighlightedTitle = ({ text }: { text: TranslationKey }) => (
  <DSText typography="nantesH5Light" textAlign="center" accessibilityRole="header">
    <TaggedText text={text} elements={{ highlight: <DSText typography="nantesH5Light" isItalic /> }} />
  </DSText>
);
