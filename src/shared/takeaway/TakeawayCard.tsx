import {
  DSBorderRadius,
  DSColors,
  DSGrid,
  DSIcon,
  DSLinkButton,
  DSRectLoader,
  DSRow,
  DSText,
} from 'design-system';
import { LinearGradient } from 'design-system/blocks/utils/LinearGradient';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import '~/translations/en/meal-confirmation';
import { t } from '~/translations/i18n';

import { TakeawayCardRating, type TakeawayCardRatingProps } from './TakeawayCardRating';

const SHORT_LINES = 3;

interface Props {
  text: string;
  isLoading: boolean;
  /** Called when the text opens and when it closes. */
  onExpand?: () => void;
  /** A new `resetKey` clears the member's rating. */
  takeawayCardRating?: TakeawayCardRatingProps & { resetKey: string };
}

/** Shows the key takeaway from a meal or a day. Shortens it until the member expands it. */
export function TakeawayCard({ text, isLoading, onExpand, takeawayCardRating }: Props) {
  const [isExpanded, setIsExpanded] = useState(false);
  const toggle = () => {
    setIsExpanded(!isExpanded);
    onExpand?.();
  };

  return (
    <LinearGradient colors={['#F3E4A0', '#F8BD3B']} style={styles.border}>
      <View style={styles.panel}>
        <DSRow style={styles.title}>
          <DSIcon name="AvatarLeaf" size="s" />
          <DSText typography="p3Regular">{t('key-takeaway.title')}</DSText>
        </DSRow>
        {isLoading ? (
          <View style={styles.bars}>
            {[1, 2, 3].map((bar) => (
              <View key={bar} style={styles.bar}>
                <DSRectLoader />
              </View>
            ))}
          </View>
        ) : (
          <DSText typography="p2Light" numberOfLines={isExpanded ? undefined : SHORT_LINES}>
            {text}
          </DSText>
        )}
        <DSRow style={styles.bottom}>
          <DSLinkButton
            size="s"
            color="textPrimary"
            shouldFitContainer={false}
            textDecorationLine="underline"
            text={t(isExpanded ? 'key-takeaway.read-less' : 'key-takeaway.read-more')}
            onPress={toggle}
          />
          {takeawayCardRating ? (
            <TakeawayCardRating key={takeawayCardRating.resetKey} {...takeawayCardRating} />
          ) : null}
        </DSRow>
      </View>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  bar: { borderRadius: DSBorderRadius[4], height: DSGrid[16], overflow: 'hidden' },
  bars: { gap: DSGrid[6] },
  border: { borderRadius: DSBorderRadius[16], padding: DSGrid[2] },
  bottom: { alignItems: 'center', justifyContent: 'space-between' },
  panel: {
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius[16] - DSGrid[2],
    gap: DSGrid[12],
    padding: DSGrid[16],
  },
  title: { alignItems: 'center', gap: DSGrid[8] },
});
