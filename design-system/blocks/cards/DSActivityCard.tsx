import { memo } from 'react';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { DSIcon } from '../icon/DSIcon';
import { DSColumn } from '../../base/DSColumn';
import { DSRow } from '../../base/DSRow';
import { DSImage } from '../media/DSImage';
import { getDescriptor } from '~/domain/texts/descriptor';
import { DSText } from '../text/DSText';
import { DSColors } from '../tokens/colors';
import { DSBorderRadius, DSGrid } from '../tokens/spacing';

interface Props {
  imageSource?: ImageSourcePropType;
  title?: string;
  info: string | (string | null | undefined)[];
  isCompleted?: boolean;
  infoStatus?: 'new' | 'overdue';
}

/** A card for an activity, such as a lesson. The row around it handles presses. */
export const DSActivityCard = memo(function DSActivityCard({
  imageSource,
  title,
  info,
  isCompleted = false,
  infoStatus,
}: Props) {
  return (
    <DSRow style={styles.card}>
      <DSImage source={imageSource} style={styles.image} />
      <DSColumn style={styles.texts}>
        <DSRow style={styles.info}>
          {infoStatus === 'new' ? <View style={styles.newDot} /> : null}
          <DSText
            typography="p4Light"
            color={infoStatus === 'overdue' ? 'textFailure' : 'textSecondary'}
            style={styles.infoText}
          >
            {getDescriptor(info)}
          </DSText>
        </DSRow>
        <DSText typography="p2Regular" numberOfLines={2}>
          {title}
        </DSText>
      </DSColumn>
      {isCompleted ? (
        <View style={styles.tick}>
          <DSIcon name="Tick" size="xs" color="surfacePrimary" />
        </View>
      ) : null}
    </DSRow>
  );
});

const styles = StyleSheet.create({
  card: { gap: DSGrid[12], justifyContent: 'space-between' },
  image: { borderRadius: DSBorderRadius[8], height: DSGrid[56], width: DSGrid[56] },
  texts: { flex: 1, justifyContent: 'center' },
  info: { alignItems: 'center', gap: DSGrid[4] },
  infoText: { flexShrink: 1 },
  newDot: {
    backgroundColor: DSColors.primaryBrandDefault,
    borderRadius: DSBorderRadius[4],
    height: DSGrid[8],
    width: DSGrid[8],
  },
  tick: {
    alignItems: 'center',
    alignSelf: 'center',
    backgroundColor: DSColors.successUI,
    borderRadius: DSBorderRadius.full,
    height: DSGrid[20],
    justifyContent: 'center',
    width: DSGrid[20],
  },
});
