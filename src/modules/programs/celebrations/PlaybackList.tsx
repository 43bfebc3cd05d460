import { DSBorderRadius, DSColors, DSDivider, DSGrid, DSIcon, DSText } from 'design-system';
import type { IconName } from 'design-system/blocks/icon/DSIcon';
import type { ColorRole } from 'design-system/blocks/tokens/colors';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import '~/translations/en/programs';
import { t } from '~/translations/i18n';

import { getChangeType, type PlaybackChangeType, type PlaybackItem } from './playback';

/** Lists how the member's measures changed. */
export const PlaybackList = ({ items }: { items: PlaybackItem[] }) => (
  <View role="list" style={styles.card}>
    {items.map((item, index) => (
      <Fragment key={item.title}>
        {index > 0 ? <DSDivider /> : null}
        <PlaybackListItem {...item} />
      </Fragment>
    ))}
  </View>
);

const looks: Record<PlaybackChangeType, { color: ColorRole; icon: IconName; label: string }> = {
  improvement: {
    color: 'scoresGood',
    icon: 'BigArrowUpRight',
    label: t('playback.list-item.improved-label'),
  },
  neutral: { color: 'surfaceSecondary', icon: 'BigArrowRight', label: t('playback.list-item.neutral-label') },
  decline: { color: 'scoresPoor', icon: 'BigArrowDownRight', label: t('playback.list-item.declined-label') },
};

function PlaybackListItem(item: PlaybackItem) {
  const { title, delta, deltaDirection, shouldShowTrend } = item;
  const { color, icon, label } = looks[getChangeType(delta, deltaDirection)];
  return (
    <View role="listitem" style={styles.item}>
      <View style={[styles.badge, { backgroundColor: DSColors[color] }]}>
        {shouldShowTrend || delta === 0 ? (
          <DSIcon name={icon} size="m" color="textPrimary" />
        ) : (
          <DSText typography="p2Regular">{delta > 0 ? `+${delta}` : delta}</DSText>
        )}
      </View>
      <DSText typography="p2Regular" style={styles.title}>
        {title}
      </DSText>
      <DSText typography="p3Light">{shouldShowTrend ? label : describeChange(item)}</DSText>
    </View>
  );
}

function describeChange({ delta, startValue, endValue }: PlaybackItem): string {
  const values = { startValue: startValue ?? '–', endValue: endValue ?? '–' };
  if (delta === 0) return t('playback.list-item.neutral-label');
  return delta > 0
    ? t('playback.list-item.positive-change-label', values)
    : t('playback.list-item.negative-change-label', values);
}

const styles = StyleSheet.create({
  card: { backgroundColor: DSColors.surfacePrimary, borderRadius: DSBorderRadius[8], width: '100%' },
  item: { alignItems: 'center', flexDirection: 'row', gap: DSGrid[12], padding: DSGrid[12] },
  badge: {
    alignItems: 'center',
    borderRadius: DSBorderRadius.full,
    height: DSGrid[48],
    justifyContent: 'center',
    minWidth: DSGrid[48],
    paddingHorizontal: DSGrid[12],
  },
  title: { flex: 1 },
});
