import { DSBorderRadius, DSColorPalette, DSGrid, DSText } from 'design-system';
import { StyleSheet, View } from 'react-native';

import { getScoreRange, SCORE_COLORS } from '~/shared/scores/score-range';

import { ExplanationCard } from './ExplanationCard';

interface Props {
  title: string;
  description: string;
  scoreRange: string;
  scoreToDisplay: number;
}

export const ScoreExplanationCard = ({ title, description, scoreRange, scoreToDisplay }: Props) => (
  <ExplanationCard
    description={description}
    heading={
      <>
        <DSText typography="p2Regular">{title}</DSText>
        <View style={styles.range}>
          <DSText typography="p2Regular">{scoreRange}</DSText>
        </View>
      </>
    }
  >
    <View style={[styles.pill, { backgroundColor: SCORE_COLORS[getScoreRange(scoreToDisplay)] }]}>
      <DSText typography="lotaH5Regular">{scoreToDisplay}</DSText>
    </View>
  </ExplanationCard>
);

const styles = StyleSheet.create({
  pill: {
    alignSelf: 'flex-start',
    borderRadius: DSBorderRadius[16],
    paddingHorizontal: DSGrid[16],
    paddingVertical: DSGrid[8],
  },
  range: {
    backgroundColor: DSColorPalette.decorative.teal[200],
    borderRadius: DSBorderRadius[8],
    paddingHorizontal: DSGrid[8],
    paddingVertical: DSGrid[4],
  },
});
