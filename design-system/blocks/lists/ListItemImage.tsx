import { StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { DSIcon, IconSizes, type IconName } from '../icon/DSIcon';
import { DSImage } from '../media/DSImage';
import { getScoreConfidenceIconName, type ScoreConfidence } from '../scores/score-confidence';
import { DSColors } from '../tokens/colors';
import { DSGrid } from '../tokens/spacing';
import { listItemLooks, type ListItemLook } from './list-item-looks';

interface Props {
  source?: ImageSourcePropType;
  placeholderIcon: IconName;
  scoreConfidence?: ScoreConfidence | null;
  look: ListItemLook;
}

export function ListItemImage({ source, placeholderIcon, scoreConfidence, look }: Props) {
  const badge = getScoreConfidenceIconName(scoreConfidence);
  const shape = [styles.image, { borderRadius: listItemLooks[look].imageRadius }];
  return (
    <View>
      {source ? (
        <DSImage source={source} style={shape} />
      ) : (
        <View style={[shape, styles.placeholder]}>
          <DSIcon name={placeholderIcon} size="m" color="textQuaternary" />
        </View>
      )}
      {badge ? (
        <View style={styles.badge}>
          <DSIcon name={badge} size="s" />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  image: { height: DSGrid[56], width: DSGrid[56] },
  placeholder: {
    alignItems: 'center',
    backgroundColor: DSColors.surfaceSecondary,
    justifyContent: 'center',
  },
  badge: { position: 'absolute', right: -DSGrid[8], top: (DSGrid[56] - IconSizes.s) / 2 },
});
