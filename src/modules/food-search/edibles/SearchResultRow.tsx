import { DSActionCard, DSFoodImage, DSGrid, DSPressableScale, DSRoundButton } from 'design-system';
import type { ScoreConfidence } from 'design-system/blocks/scores/score-confidence';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Edible } from '~/services/edibles-search/types';
import { selectShouldShowFoodScores } from '~/store/slices/auth-selectors';
import { useAppSelector } from '~/store/store';
import '~/translations/en/food-search';
import '~/translations/en/foods';
import { t } from '~/translations/i18n';
import { formatDuration } from '~/utils/format-dates';

export interface SearchResult extends Edible {
  isFavourited: boolean;
}

interface Props {
  result: SearchResult;
  /** Where foods stand among recipes. */
  isKindShown: boolean;
  /** In place of the heart. */
  action?: Pick<ComponentProps<typeof DSRoundButton>, 'iconName' | 'size' | 'variant' | 'onPress'>;
  onPress: () => void;
  onToggleFavourite: () => void;
}

export function SearchResultRow({ result, isKindShown, action, onPress, onToggleFavourite }: Props) {
  const areScoresShown = useAppSelector(selectShouldShowFoodScores);
  const { title, photoUrl, score, confidence, isFavourited } = result;
  return (
    <View>
      <DSPressableScale accessibilityLabel={title} onPress={onPress}>
        <DSActionCard
          title={title}
          score={areScoresShown ? (score ?? undefined) : undefined}
          scoreLabel={labelOf(result, isKindShown)}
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
            accessibilityLabel={t(isFavourited ? 'favourites.remove-label' : 'favourites.add-label')}
            onPress={onToggleFavourite}
          />
        )}
      </View>
    </View>
  );
}

function labelOf({ type, cookTime }: Edible, isKindShown: boolean): string | undefined {
  const time = formatDuration(cookTime);
  if (!isKindShown) return time;
  const kind = t(`foods.filtered-combined-search.score-label-edible.${type}`);
  return `${kind} ${time ? ` •  ${time}` : ''}`;
}

const styles = StyleSheet.create({
  placeOfAction: { width: DSGrid[32] },
  // Beside the card, not in it: a button within a button is out of reach for screen readers.
  action: { bottom: 0, justifyContent: 'center', position: 'absolute', right: DSGrid[16], top: 0 },
});
