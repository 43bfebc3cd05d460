import { StyleSheet, View, type DimensionValue, type ImageSourcePropType } from 'react-native';

import { DSButton, type DSButtonProps } from '../buttons/DSButton';
import { DSLabel, type DSLabelProps } from '../chips/DSLabel';
import { DSRow } from '../../base/DSRow';
import { DSImage } from '../media/DSImage';
import { formatVideotime } from '~/domain/texts/video-time';
import { DSBorderRadius, DSGrid } from '../tokens/spacing';
import { Touchable } from '../../base/Touchable';

interface Props {
  source: ImageSourcePropType;
  /** In seconds. */
  duration: number;
  width: DimensionValue;
  onPress?: () => void;
  leftItemProps?: DSButtonProps;
  /** Props of the label that shows the length of the video. */
  rightItemProps?: Omit<DSLabelProps, 'text'>;
  accessibilityLabel?: string;
  accessibilityHint?: string;
}

/** A preview picture of a video, with its length. The whole card is pressable. */
export function DSVideoThumbnailCard({
  source,
  duration,
  width,
  onPress,
  leftItemProps,
  rightItemProps = { variant: 'primary', size: 's' },
  accessibilityLabel,
  accessibilityHint = 'Plays the video',
}: Props) {
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      accessibilityHint={accessibilityHint}
      onPress={onPress && (() => onPress())}
      style={[styles.card, { width }]}
    >
      <DSImage source={source} style={styles.thumbnail} />
      <DSRow style={styles.items}>
        {leftItemProps ? <DSButton accessible={false} shouldFitContainer={false} {...leftItemProps} /> : null}
        <View style={styles.length}>
          <DSLabel {...rightItemProps} text={formatVideotime(duration)} />
        </View>
      </DSRow>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { aspectRatio: 16 / 9, justifyContent: 'flex-end' },
  thumbnail: { ...StyleSheet.absoluteFill, borderRadius: DSBorderRadius[12] },
  items: {
    alignItems: 'flex-end',
    flexWrap: 'wrap',
    gap: DSGrid[8],
    paddingBottom: DSGrid[16],
    paddingLeft: DSGrid[24],
    paddingRight: DSGrid[16],
  },
  length: { marginLeft: 'auto' },
});
