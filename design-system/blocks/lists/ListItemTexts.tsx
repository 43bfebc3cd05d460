import { DSText } from '../text/DSText';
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
      <DSText typography={titleTypography} numberOfLines={titleLines}>
        {title}
      </DSText>
      {subtitle || mealImpactScore ? (
        <DSText
          typography="p4Light"
          color={subtitleColor}
          numberOfLines={1}
          style={{ marginTop: gapBeforeSubtitle }}
        >
          {subtitle}
          {mealImpactScore ? <MealImpact score={mealImpactScore} isFirst={!subtitle} /> : null}
        </DSText>
      ) : null}
    </>
  );
}
