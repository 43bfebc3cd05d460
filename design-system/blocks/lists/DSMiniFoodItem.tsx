import { StyleSheet, View } from 'react-native';

import { DSColumn } from '../../base/DSColumn';
import { DSIcon } from '../icon/DSIcon';
import { DSImage } from '../media/DSImage';
import { DSFoodScore } from '../scores/DSFoodScore';
import { DSText } from '../text/DSText';
import { useMeasureScale } from '../text/use-measure-scale';
import { DSColors } from '../tokens/colors';
import { DSGrid } from '../tokens/spacing';
import { notEmpty } from '../utils/not-empty';

interface Props {
  imageUrl?: string;
  title: string;
  score?: number;
}

/** A small tile with a food's picture, title and score. */
export function DSMiniFoodItem({ imageUrl, title, score }: Props) {
  const spokenScore = notEmpty(score) && {
    accessibilityLabel: `Food score: ${score}`,
    accessibilityHint: `The score for ${title} is ${score}`,
  };
  const scale = useMeasureScale();
  return (
    <DSColumn style={[styles.tile, { width: DSGrid[80] * scale }]}>
      {imageUrl ? (
        <DSImage source={{ uri: imageUrl }} style={styles.photo} />
      ) : (
        <View style={[styles.photo, styles.noPhoto]}>
          <DSIcon name="GlassFood" size="l" color="textTertiary" />
        </View>
      )}
      {/* High enough for two lines, so that the scores of neighbouring tiles line up. */}
      <View style={{ minHeight: DSGrid[32] * scale }}>
        <DSText typography="p4Regular" textAlign="center" numberOfLines={2}>
          {title}
        </DSText>
      </View>
      <DSFoodScore score={score} hasBackground hasOutline {...spokenScore} />
    </DSColumn>
  );
}

const styles = StyleSheet.create({
  tile: { alignItems: 'center', gap: DSGrid[8] },
  photo: { borderRadius: DSGrid[64], height: DSGrid[64], width: DSGrid[64] },
  noPhoto: { alignItems: 'center', backgroundColor: DSColors.surfaceSecondary, justifyContent: 'center' },
});
