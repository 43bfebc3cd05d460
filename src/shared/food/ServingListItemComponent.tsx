import { DSFoodScore, DSGrid, DSImage } from 'design-system';
import {
  GenericFoodListItem,
  type GenericFoodListItemProps,
} from 'design-system/blocks/lists/GenericFoodListItem';
import { notEmpty } from 'design-system/blocks/utils/not-empty';
import { StyleSheet } from 'react-native';

import { selectShouldShowFoodScores } from '~/store/slices/auth-selectors';
import { useAppSelector } from '~/store/store';

interface Props extends GenericFoodListItemProps {
  imageUrl?: string | null;
  name?: string;
  score?: number | null;
  shouldHideQuantity?: boolean;
  shouldHideRightView?: boolean;
}

/** A row for one food of a meal or recipe. Only members with results see its score. */
export function ServingListItemComponent({
  imageUrl,
  name,
  secondaryLabel,
  score,
  shouldHideQuantity = false,
  shouldHideRightView = false,
  ...props
}: Props) {
  const shouldShowScore = useAppSelector(selectShouldShowFoodScores) && !shouldHideRightView;
  return (
    <GenericFoodListItem
      showPrimaryLabel
      primaryLabel={name}
      imageView={
        imageUrl ? <DSImage source={{ uri: imageUrl }} style={StyleSheet.absoluteFill} /> : undefined
      }
      secondaryLabel={shouldHideQuantity ? undefined : secondaryLabel}
      rhythm={DSGrid[16]}
      rightView={
        shouldShowScore ? (
          <DSFoodScore
            score={score}
            accessibilityLabel={notEmpty(score) ? `Food score:  ${score}` : undefined}
          />
        ) : null
      }
      {...props}
    />
  );
}
