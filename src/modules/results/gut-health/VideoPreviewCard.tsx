import { DSBorderRadius, DSColors, DSGrid, DSIcon, DSImage, DSText, Touchable } from 'design-system';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { formatVideotime } from '~/domain/texts/video-time';
import '~/translations/en/results-playback';
import { t } from '~/translations/i18n';

interface Props {
  /** In seconds. */
  duration: number;
  previewImage: ImageSourcePropType;
  onPress: () => void;
}

export const VideoPreviewCard = ({ duration, previewImage, onPress }: Props) => (
  <Touchable
    accessibilityRole="button"
    accessibilityLabel={t('content.watch-now')}
    onPress={onPress}
    style={styles.card}
  >
    <DSImage source={previewImage} style={StyleSheet.absoluteFill} />
    <View style={[styles.tag, styles.watch]}>
      <DSIcon name="Play" size="s" />
      <DSText typography="p2Light">{t('content.watch-now')}</DSText>
    </View>
    <View style={[styles.tag, styles.duration]}>
      <DSText typography="p3Regular">{formatVideotime(duration)}</DSText>
    </View>
  </Touchable>
);

const styles = StyleSheet.create({
  card: {
    alignItems: 'flex-end',
    borderRadius: DSBorderRadius[12],
    flexDirection: 'row',
    height: 225,
    justifyContent: 'space-between',
    overflow: 'hidden',
    padding: DSGrid[16],
  },
  tag: {
    alignItems: 'center',
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius[4],
    flexDirection: 'row',
    justifyContent: 'center',
    minHeight: DSGrid[32],
  },
  watch: { gap: DSGrid[12], minWidth: 142 },
  duration: { opacity: 0.8, paddingHorizontal: DSGrid[8] },
});
