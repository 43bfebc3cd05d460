import { DSGrid, DSIcon, DSText } from 'design-system';
import type { IconName } from 'design-system/blocks/icon/DSIcon';
import type { ColorRole } from 'design-system/blocks/tokens/colors';
import { StyleSheet, View } from 'react-native';

import '~/translations/en/results-playback';
import { t } from '~/translations/i18n';

import { Separator } from '../shared/Separator';
import type { BacteriaType, BugChange } from './gut-bugs';

const texts = 'results-playback.microbiome-report.bacteria-insights.retest';

interface Props {
  bacteriaType: BacteriaType;
  countOfBugsPresent: number;
  /** Missing for the first test. */
  change?: BugChange;
  hasMultipleResults: boolean;
}

/** Shows how many bacteria were found, and how they have changed since the previous test. */
export function BacteriaInsights({ bacteriaType, countOfBugsPresent, change, hasMultipleResults }: Props) {
  return (
    <>
      <Separator />
      <NumberOfBacteriaInsight
        bacteriaType={bacteriaType}
        count={countOfBugsPresent}
        difference={change?.count ?? 0}
      />
      {hasMultipleResults ? (
        <>
          <Separator />
          <ChangeInBacteriaAbundanceInsight bacteriaType={bacteriaType} favourable={change?.favourable} />
        </>
      ) : null}
    </>
  );
}

interface NumberProps {
  bacteriaType: BacteriaType;
  count: number;
  difference: number;
}

function NumberOfBacteriaInsight({ bacteriaType, count, difference }: NumberProps) {
  const isUp = difference > 0;
  const isGood = isUp === (bacteriaType === 'good');
  return (
    <GenericBacteriaInsightFooter
      title={t(`${texts}.number-title`)}
      primaryLabel={t(`${texts}.number-value`, { count })}
      secondaryLabel={
        difference === 0
          ? undefined
          : t(`${texts}.number-${isUp ? 'up' : 'down'}`, { count: Math.abs(difference) })
      }
      progress={
        difference === 0
          ? undefined
          : { icon: triangles[isUp ? 'up' : 'down'], color: isGood ? 'scoresExcellent' : 'scoresBad' }
      }
    />
  );
}

interface ChangeProps {
  bacteriaType: BacteriaType;
  favourable?: number;
}

function ChangeInBacteriaAbundanceInsight({ bacteriaType, favourable }: ChangeProps) {
  const title = t(`${texts}.quantity-title`);
  if (favourable === undefined) {
    return <GenericBacteriaInsightFooter title={title} primaryLabel={t(`${texts}.changes-coming`)} isMuted />;
  }
  const icon = triangles[bacteriaType === 'good' ? 'up' : 'down'];
  return (
    <GenericBacteriaInsightFooter
      title={title}
      primaryLabel={t(`${texts}.quantity-value-${bacteriaType}`, { count: favourable })}
      progress={favourable === 0 ? undefined : { icon, color: 'scoresExcellent' }}
    />
  );
}

const triangles = { up: 'DeltaTriangleUp', down: 'DeltaTriangleDown' } as const;

interface FooterProps {
  title: string;
  primaryLabel: string;
  secondaryLabel?: string;
  /** If true, the label is grey, because there is no value yet. */
  isMuted?: boolean;
  progress?: { icon: IconName; color: ColorRole };
}

function GenericBacteriaInsightFooter({
  title,
  primaryLabel,
  secondaryLabel,
  isMuted = false,
  progress,
}: FooterProps) {
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <DSText typography="p3Light" color="textSecondary">
          {title}
        </DSText>
        <DSText
          typography={isMuted ? 'p2Light' : 'p2Regular'}
          color={isMuted ? 'textTertiary' : 'textPrimary'}
        >
          {primaryLabel}
          {secondaryLabel ? <DSText typography="p2Light">{` · ${secondaryLabel}`}</DSText> : null}
        </DSText>
      </View>
      {progress ? <DSIcon name={progress.icon} size="m" color={progress.color} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: DSGrid[8], justifyContent: 'space-between' },
  texts: { flexShrink: 1 },
});
