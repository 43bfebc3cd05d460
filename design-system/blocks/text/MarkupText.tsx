import { useMarkupTextProps } from '../../markup/Markup';
import { DSRenderHtml } from './DSRenderHtml';
import type { DSTextProps } from './DSText';

/** A `DSText` that reads its children as markup. */
export function MarkupText({ typography, onPressUrl, ...props }: DSTextProps) {
  return <DSRenderHtml {...useMarkupTextProps(props)} typography={typography} onPressUrl={onPressUrl} />;
}
