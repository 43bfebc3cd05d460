import { DSGrid, DSImage, DSRow, DSText, KivActivityIndicator } from 'design-system';
import { GenericFoodListItem } from 'design-system/blocks/lists/GenericFoodListItem';
import { FoodScoreIndicator } from 'design-system/blocks/scores/FoodScoreIndicator';
import type { ScoreConfidence } from 'design-system/blocks/scores/score-confidence';
import { Touchable } from 'design-system/base/Touchable';
import { memo } from 'react';
import { StyleSheet, type ImageURISource } from 'react-native';

import { selectShouldShowFoodScores } from '~/store/slices/auth-selectors';
import { useAppSelector } from '~/store/store';
import { getRoundedScore } from '~/utils/quantities';

import { SearchFoodListItemName } from './SearchFoodListItemName';

interface ScoreProps {
  score?: number | null;
  /** "loading" shows a spinner, "pre-loading" shows nothing. */
  scoreStatus?: 'present' | 'loading' | 'pre-loading';
}

interface Props extends ScoreProps {
  name: string;
  /** Used instead of `imageUrl` if both are set. */
  photoSource?: ImageURISource;
  imageUrl?: string;
  scoreConfidence?: string | null;
  /** Highlighted in the name. */
  searchTerm?: string;
  subName?: string;
  onPress: () => void;
  testID?: string;
}

/** A food, a recipe or a meal in the lists of the search. */
export const SearchFoodListItem = memo(function SearchFoodListItem({
  name,
  photoSource,
  imageUrl,
  score,
  scoreStatus,
  scoreConfidence,
  searchTerm,
  subName,
  onPress,
  testID,
}: Props) {
  const source = photoSource ?? (imageUrl ? { uri: imageUrl } : undefined);
  return (
    <Touchable accessibilityRole="button" onPress={onPress} testID={testID}>
      <GenericFoodListItem
        imageView={source && <DSImage key={imageUrl} source={source} style={styles.picture} />}
        scoreConfidence={scoreConfidence as ScoreConfidence}
        primaryView={<SearchFoodListItemName name={name} highlightInName={searchTerm} />}
        secondaryLabel={subName}
        rightView={<SearchFoodListItemScore score={score} scoreStatus={scoreStatus} />}
      />
    </Touchable>
  );
});

/** Shows the score, if the member may see scores. */
function SearchFoodListItemScore({ score, scoreStatus = 'present' }: ScoreProps) {
  const areScoresShown = useAppSelector(selectShouldShowFoodScores);
  if (scoreStatus === 'loading') return <KivActivityIndicator />;
  if (!areScoresShown || scoreStatus === 'pre-loading') return null;
  return (
    <DSRow style={styles.score}>
      {typeof score === 'number' ? <DSText typography="p3Light">{getRoundedScore(score)}</DSText> : null}
      <FoodScoreIndicator score={score} shouldDisplayNoneScore />
    </DSRow>
  );
}

const styles = StyleSheet.create({
  picture: { height: '100%', width: '100%' },
  score: { alignItems: 'center', gap: DSGrid[8] },
});
