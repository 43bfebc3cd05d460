import { StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { DSIcon, IconSizes, type IconName } from '../icon/DSIcon';
import { DSImage } from '../media/DSImage';
import { getScoreConfidenceIconName, type ScoreConfidence } from '../scores/score-confidence';
import { DSColors } from '../tokens/colors';
import { DSBorderRadius, DSGrid } from '../tokens/spacing';

export const FoodImageVariant = { square: 'square', rounded: 'rounded' } as const;
export type FoodImageVariant = keyof typeof FoodImageVariant;

/** Position of the badge that shows how reliable the score is. */
export const ConfidenceVariant = { bottom: 'bottom', right: 'right' } as const;
export type ConfidenceVariant = keyof typeof ConfidenceVariant;

interface Props {
  imageSource?: ImageSourcePropType;
  placeholderIcon?: IconName;
  scoreConfidence?: ScoreConfidence;
  confidencePosition?: ConfidenceVariant;
  variant?: FoodImageVariant;
}

/**
 * Shows the picture of a food, or an icon if there is none. A badge shows how reliable the food's score is.
 */
export function DSFoodImage({
  imageSource,
  placeholderIcon = 'GlassFood',
  scoreConfidence,
  confidencePosition = 'bottom',
  variant = 'rounded',
}: Props) {
  const confidenceIcon = getScoreConfidenceIconName(scoreConfidence);
  const boxStyle = [styles.box, variant === 'rounded' && styles.circle];
  return (
    <View style={styles.container}>
      {imageSource ? (
        <DSImage source={imageSource} style={boxStyle} />
      ) : (
        <View style={boxStyle}>
          <DSIcon name={placeholderIcon} size="l" color="textQuaternary" />
        </View>
      )}
      {confidenceIcon ? (
        <View style={confidencePosition === 'right' ? styles.badgeAtRight : styles.badgeAtBottom}>
          <DSIcon name={confidenceIcon} size="s" />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { alignSelf: 'center' },
  box: {
    alignItems: 'center',
    backgroundColor: DSColors.surfaceSecondary,
    borderRadius: DSBorderRadius[8],
    height: DSGrid[72],
    justifyContent: 'center',
    width: DSGrid[72],
  },
  circle: { borderRadius: DSGrid[72] },
  badgeAtBottom: { alignSelf: 'center', bottom: -IconSizes.s / 2, position: 'absolute' },
  badgeAtRight: { marginTop: -IconSizes.s / 2, position: 'absolute', right: -IconSizes.s / 2, top: '50%' },
});
