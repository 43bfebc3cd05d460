import { DSActionCard, DSFoodImage, DSGrid, DSPressableScale, DSRoundButton } from 'design-system';
import type { ScoreConfidence } from 'design-system/blocks/scores/score-confidence';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Edible } from '~/services/edibles-search/types';
import { useListAllCustomRecipesQuery } from '~/services/monolith/custom-recipes';
import { isFavouriteCopyOf } from '~/shared/favourites/favourite-recipes';
import { selectShouldShowFoodScores } from '~/store/slices/auth-selectors';
import { FavFoodsSelectors } from '~/store/slices/favourites';
import { useAppSelector } from '~/store/store';
import '~/translations/en/food-search';
import '~/translations/en/foods';
import { t } from '~/translations/i18n';
import { formatDuration } from '~/utils/format-dates';

export interface SearchResult extends Edible {
  isFavourited: boolean;
  /** Id of the member's own copy of the recipe, which they may have changed. Missing if there is none. */
  ownRecipeId?: string;
}

interface Props {
  edible: Edible;
  /** If true, the row says whether it is a food or a recipe. */
  isKindShown: boolean;
  /** A button that replaces the heart. */
  action?: Pick<ComponentProps<typeof DSRoundButton>, 'iconName' | 'size' | 'variant' | 'onPress'>;
  onPress: (result: SearchResult) => void;
  onToggleFavourite: (result: SearchResult) => void;
}

export function SearchResultRow({ edible, isKindShown, action, onPress, onToggleFavourite }: Props) {
  const areScoresShown = useAppSelector(selectShouldShowFoodScores);
  const favourite = useFavourite(edible);
  const { isFavourited } = favourite;
  const result = { ...edible, ...favourite };
  const { title, photoUrl, confidence } = edible;
  const score = areScoresShown ? (edible.score ?? undefined) : undefined;
  const scoreLabel = labelOf(edible, isKindShown);
  return (
    <View>
      <DSPressableScale
        accessibilityLabel={[title, score, scoreLabel].filter(Boolean).join(', ')}
        onPress={() => onPress(result)}
      >
        <DSActionCard
          title={title}
          score={score}
          scoreLabel={scoreLabel}
          leftSection={
            <DSFoodImage
              variant="square"
              imageSource={photoUrl ? { uri: photoUrl } : undefined}
              scoreConfidence={confidence as ScoreConfidence | undefined}
              confidencePosition="right"
            />
          }
          rightSection={<View style={styles.placeOfAction} />}
        />
      </DSPressableScale>
      <View style={styles.action}>
        {action ? (
          <DSRoundButton {...action} accessibilityLabel={title} />
        ) : (
          <DSRoundButton
            size="m"
            variant="quinary"
            iconName={isFavourited ? 'HeartFilled' : 'Heart'}
            accessibilityLabel={`${t(isFavourited ? 'favourites.remove-label' : 'favourites.add-label')}, ${title}`}
            onPress={() => onToggleFavourite(result)}
          />
        )}
      </View>
    </View>
  );
}

/** Called in each row, so that a change of one heart doesn't re-render the other rows. */
function useFavourite({ id, type }: Edible): Pick<SearchResult, 'isFavourited' | 'ownRecipeId'> {
  const isFavouriteFood = useAppSelector((state) => FavFoodsSelectors.selectById(state, id) !== undefined);
  const { isFavourited, ownRecipeId } = useListAllCustomRecipesQuery(undefined, {
    selectFromResult: ({ data = [] }) => {
      const kept = data.find(isFavouriteCopyOf(id));
      // Until the server has created the copy, the list contains a placeholder with the original's id and
      // without `servings`.
      return { isFavourited: kept !== undefined, ownRecipeId: kept?.servings && kept.id };
    },
  });
  return type === 'food' ? { isFavourited: isFavouriteFood } : { isFavourited, ownRecipeId };
}

function labelOf({ type, cookTime }: Edible, isKindShown: boolean): string | undefined {
  const time = formatDuration(cookTime);
  if (!isKindShown) return time;
  const kind = t(`foods.filtered-combined-search.score-label-edible.${type}`);
  return `${kind} ${time ? ` •  ${time}` : ''}`;
}

const styles = StyleSheet.create({
  placeOfAction: { width: DSGrid[32] },
  // The button lies over the card, not inside it: screen readers can't reach a button within a button.
  action: { bottom: 0, justifyContent: 'center', position: 'absolute', right: DSGrid[16], top: 0 },
});
