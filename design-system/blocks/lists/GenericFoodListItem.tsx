import { DSIcon } from '../icon/DSIcon';
import { getScoreConfidenceIconName, type ScoreConfidence } from '../scores/score-confidence';
import { FoodImagePlaceholder } from './FoodImagePlaceholder';
import { GenericListItem, type GenericListItemProps } from './GenericListItem';

export interface GenericFoodListItemProps extends Omit<
  GenericListItemProps,
  'imageAccessoryView' | 'showImageAccessoryView'
> {
  /** How certain the food's score is. Shown as a badge on the image. */
  scoreConfidence?: ScoreConfidence | null;
}

export function GenericFoodListItem({
  scoreConfidence,
  imageView = <FoodImagePlaceholder />,
  ...props
}: GenericFoodListItemProps) {
  const badge = getScoreConfidenceIconName(scoreConfidence);
  return (
    <GenericListItem
      {...props}
      imageView={imageView}
      showImageAccessoryView={Boolean(badge)}
      imageAccessoryView={badge ? <DSIcon name={badge} size="l" /> : null}
    />
  );
}
