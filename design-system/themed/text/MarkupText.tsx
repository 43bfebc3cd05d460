import { useMarkupTextProps } from '../../markup/Markup';
import { DSRenderHtml } from './DSRenderHtml';
import type { ThemedTextProps } from './DSText';

/** A `DSText` that reads its children as markup. */
export function MarkupText({ typography, ...props }: ThemedTextProps) {
  return <DSRenderHtml {...useMarkupTextProps(props)} typography={typography} />;
}
