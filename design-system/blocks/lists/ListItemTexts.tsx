import { DSText } from '../text/DSText';
import { useMeasureScale } from '../text/use-measure-scale';
import { DSGrid } from '../tokens/spacing';
import { listItemLooks, type ListItemLook } from './list-item-looks';
import { MealImpact } from './MealImpact';

interface Props {
  label?: string;
  title: string;
  subtitle?: string;
  mealImpactScore?: number;
  look: ListItemLook;
}

export function ListItemTexts({ label, title, subtitle, mealImpactScore, look }: Props) {
  const { titleTypography, titleLines, subtitleColor, gapBeforeSubtitle } = listItemLooks[look];
  // With a larger font, the same text needs more lines.
  const scale = useMeasureScale();
  return (
    <>
      {label ? (
        <DSText
          typography="p4Light"
          color="textSecondary"
          numberOfLines={1}
          style={{ marginBottom: DSGrid[2] }}
        >
          {label}
        </DSText>
      ) : null}
      <DSText typography={titleTypography} numberOfLines={Math.round(titleLines * scale)}>
        {title}
      </DSText>
      {subtitle || mealImpactScore ? (
        <DSText
          typography="p4Light"
          color={subtitleColor}
          numberOfLines={Math.round(scale)}
          style={{ marginTop: gapBeforeSubtitle }}
        >
          {subtitle}
          {mealImpactScore ? <MealImpact score={mealImpactScore} isFirst={!subtitle} /> : null}
        </DSText>
      ) : null}
    </>
  );
}
