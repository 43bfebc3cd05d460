import {
  DSBorderRadius,
  DSColors,
  DSDivider,
  DSGrid,
  DSImage,
  DSProgressBar,
  DSRoundButton,
  DSRow,
  DSText,
  DSTextBlock,
} from 'design-system';
import { OptionalTouchable } from 'design-system/blocks/utils/OptionalTouchable';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { settings } from '~/platform/settings';
import '~/translations/en/improve';
import { t } from '~/translations/i18n';

import {
  getAdviceDuration,
  getAdviceTarget,
  getBandColorForType,
  getDisplayValue,
  getEffectiveBand,
  getExcellentBand,
  type ShownAdvice,
} from './advice-rules';
import { DailyBreakdownGraph, ImprovePlantDiversityChart } from './AdviceCharts';
import { AdviceHeader } from './AdviceHeader';

/** A card that compares a measure of the member's week with its target. */
export function ImproveAdviceItem({ advice, onPress }: { advice: ShownAdvice; onPress?: () => void }) {
  const { type, insight_breakdown: insight, daily_breakdown: days, plenta_day_count: plentaDays } = advice;
  const value = getDisplayValue(insight);
  const band = getEffectiveBand(value, insight.bands);
  const target = getAdviceTarget(insight);
  const unit = t(`improve.advice.${type}.unit-header`);
  const isDuration = insight.unit === 'HOURS';

  return (
    <OptionalTouchable onPress={onPress} style={styles.card}>
      <AdviceHeader type={type}>
        <DSRow style={styles.band}>
          <DSText typography="p3Light" maxFontSizeMultiplier={1.2}>
            {band.label}
          </DSText>
          <View style={[styles.dot, { backgroundColor: DSColors[band.color] }]} />
        </DSRow>
      </AdviceHeader>
      <DSRow>
        <Stat label={t(isDuration ? 'improve.components.duration' : 'improve.components.intake')}>
          {isDuration ? <Duration hours={value} /> : <StatValue value={String(value)} unit={unit} />}
        </Stat>
        <View style={styles.line} />
        <Stat label={t('improve.components.target')}>
          {target.prefix ? <DSText typography="p4Regular">{target.prefix}</DSText> : null}
          <StatValue value={target.value} unit={unit} />
        </Stat>
        <View style={styles.line} />
        <Stat>
          {type === 'PLANT' ? (
            <ImprovePlantDiversityChart
              plants={value}
              target={getExcellentBand(insight)?.start ?? 30}
              color={DSColors[getBandColorForType(days.findLast((day) => day.type)?.type ?? 'BAD')]}
            />
          ) : (
            <DailyBreakdownGraph days={days} />
          )}
        </Stat>
      </DSRow>
      {plentaDays ? <ImprovePlenta days={plentaDays} /> : null}
      {onPress ? (
        <DSRow style={styles.footer}>
          <DSText typography="p3Light" color="textSecondary">
            {t('improve.components.cta_text')}
          </DSText>
          <View style={styles.arrow}>
            <DSRoundButton
              accessible={false}
              variant="quinary"
              size="s"
              iconName="ArrowRightSmallCentreAligned"
            />
          </View>
        </DSRow>
      ) : null}
    </OptionalTouchable>
  );
}

const Stat = ({ label, children }: { label?: string; children: ReactNode }) => (
  <View style={styles.stat}>
    {label ? (
      <DSText typography="p4Regular" color="textSecondary">
        {label}
      </DSText>
    ) : null}
    <DSRow style={styles.value}>{children}</DSRow>
  </View>
);

/** In characters. Longer values need a smaller font to fit into a third of the card. */
const LONG = 5;

function StatValue({ value, unit }: { value?: string; unit: string }) {
  if (value === undefined) {
    return (
      <DSText typography="lotaH3Regular" color="textTertiary">
        -
      </DSText>
    );
  }
  return (
    <DSText typography={value.length > LONG ? 'lotaH5Regular' : 'lotaH3Regular'} maxFontSizeMultiplier={1.4}>
      {value}
      <DSText typography="p4Regular">{unit}</DSText>
    </DSText>
  );
}

function Duration({ hours }: { hours: number }) {
  const duration = getAdviceDuration(hours);
  if (!duration.hours && !duration.minutes) return <StatValue unit="" />;
  return (
    <>
      {duration.hours ? <StatValue value={duration.hours} unit="h" /> : null}
      {duration.minutes ? <StatValue value={duration.minutes} unit="m" /> : null}
    </>
  );
}

function ImprovePlenta({ days }: { days: number }) {
  return (
    <>
      <DSDivider />
      <DSRow style={styles.plenta}>
        <DSImage
          source={{ uri: `${settings.cmsHost}/assets/10000/1718187251-plenta.jpg` }}
          style={styles.plentaPicture}
        />
        <View style={styles.plentaTexts}>
          <DSTextBlock size="S" title={t('improve.plenta.title')} body={t('improve.plenta.body')} />
        </View>
      </DSRow>
      <DSProgressBar
        leftPercentage={0}
        rightPercentage={(Math.min(days, 7) / 7) * 100}
        barColor="scoresExcellent"
        backgroundBarColor="surfaceQuaternary"
        leftLabelText="0"
        leftLabelTypography="p4Regular"
        rightLabelText="⭐ 7"
        rightLabelTypography="p4Regular"
      />
    </>
  );
}

const styles = StyleSheet.create({
  card: {
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius[12],
    gap: DSGrid[16],
    padding: DSGrid[16],
  },
  arrow: { pointerEvents: 'none' },
  band: { alignItems: 'center', gap: DSGrid[8] },
  dot: { borderRadius: DSBorderRadius.full, height: 12, width: 12 },
  line: { backgroundColor: DSColors.borderSecondary, width: 1 },
  stat: { alignItems: 'center', flex: 1, gap: DSGrid[4], justifyContent: 'center' },
  value: { alignItems: 'center', flexWrap: 'wrap', gap: DSGrid[4], justifyContent: 'center' },
  footer: { alignItems: 'center', justifyContent: 'space-between' },
  plenta: { alignItems: 'center', gap: DSGrid[12] },
  plentaPicture: { borderRadius: DSBorderRadius.full, height: 48, width: 48 },
  plentaTexts: { flex: 1 },
});
