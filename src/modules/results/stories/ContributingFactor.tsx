import { DSBorderRadius, DSColors, DSGrid, DSIcon, DSText } from 'design-system';
import { useMeasureScale } from 'design-system/blocks/text/use-measure-scale';
import { OptionalTouchable } from 'design-system/blocks/utils/OptionalTouchable';
import { StyleSheet, View } from 'react-native';

import '~/translations/en/results-playback';
import { translateDynamicKey } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

import { getFactorScale, getImpact, type PlaybackModule } from '../shared/factor-impact';

interface Props {
  factor: string;
  /** Text beside the factor, for example the member's answer. May be empty. */
  label: string;
  playbackModule: PlaybackModule;
  isClickable?: boolean;
}

/** A factor that affects a result, with a circle that shows how much. */
export function ContributingFactor({ factor, label, playbackModule, isClickable = true }: Props) {
  const navigation = useAppNavigation();
  // With large fonts, there is no room for the label beside the title.
  const isStacked = useMeasureScale() > 1.3;
  const title = translateDynamicKey(`results-playback.contributing-factors.${factor}.title`);
  return (
    <OptionalTouchable
      accessibilityLabel={label ? `${title}: ${label}` : title}
      hitSlop={touchSlop}
      onPress={isClickable ? () => navigation.navigate('FactorInfo', { factor, playbackModule }) : undefined}
      style={[styles.row, isStacked && styles.stacked]}
    >
      <View style={[styles.name, isStacked && styles.wholeName]}>
        <View style={styles.circlePlace}>
          <FactorCircle size={getFactorScale(getImpact(playbackModule, factor))} />
        </View>
        <DSText typography="p2Light" style={styles.title}>
          {title}
        </DSText>
      </View>
      <View style={[styles.answer, isStacked && styles.answerBelow]}>
        {label ? (
          <View style={styles.chip}>
            <DSText typography="p4Light">{label}</DSText>
          </View>
        ) : null}
        {isClickable ? <DSIcon name="ArrowRightSmallRightAligned" size="xs" /> : null}
      </View>
    </OptionalTouchable>
  );
}

const FactorCircle = ({ size }: { size: number }) => (
  <View testID="factor-circle" style={[styles.circle, { height: size, width: size }]} />
);

const touchSlop = { left: DSGrid[24], right: DSGrid[24] };

const styles = StyleSheet.create({
  row: {
    alignItems: 'flex-start',
    flexDirection: 'row',
    gap: DSGrid[8],
    justifyContent: 'space-between',
    // Makes a row with one line of text high enough to tap.
    paddingVertical: 10,
  },
  stacked: { flexDirection: 'column' },
  name: { flexDirection: 'row', gap: DSGrid[8], maxWidth: '45%' },
  wholeName: { maxWidth: '100%' },
  title: { flexShrink: 1 },
  circlePlace: { alignItems: 'center', height: DSGrid[24], justifyContent: 'center', width: DSGrid[24] },
  circle: { backgroundColor: DSColors.primaryBrandDefault, borderRadius: DSBorderRadius.full },
  answer: { alignItems: 'center', flexDirection: 'row', flexShrink: 1, gap: DSGrid[8] },
  answerBelow: { marginLeft: DSGrid[32] },
  chip: {
    backgroundColor: DSColors.surfaceSecondary,
    borderRadius: DSBorderRadius[4],
    flexShrink: 1,
    paddingHorizontal: DSGrid[8],
    paddingVertical: DSGrid[4],
  },
});
