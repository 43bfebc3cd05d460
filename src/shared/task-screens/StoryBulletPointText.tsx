import { DSColors, DSGrid, DSIcon, DSText } from 'design-system';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { TaggedText } from '~/translations/TaggedText';
import type { TranslationKey } from '~/translations/types';

interface Props {
  iconOrNumber: number | ComponentProps<typeof DSIcon>['name'];
  i18nKey: TranslationKey;
}

/** A step or a hint on a story page. */
export function StoryBulletPointText({ iconOrNumber, i18nKey }: Props) {
  return (
    <View style={styles.row}>
      <View style={styles.badge}>
        {typeof iconOrNumber === 'number' ? (
          <DSText typography="p4Regular">{iconOrNumber}</DSText>
        ) : (
          <DSIcon name={iconOrNumber} size="xs" color="textPrimary" />
        )}
      </View>
      <DSText typography="p2Light" color="textSecondary" style={styles.text}>
        <TaggedText
          text={i18nKey}
          elements={{ bold: <DSText typography="p2Regular" color="textSecondary" /> }}
        />
      </DSText>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    alignItems: 'center',
    backgroundColor: DSColors.surfaceTertiary,
    borderRadius: DSGrid[12],
    height: DSGrid[24],
    justifyContent: 'center',
    width: DSGrid[24],
  },
  row: { flexDirection: 'row', gap: DSGrid[12], marginBottom: DSGrid[12] },
  text: { flex: 1 },
});
