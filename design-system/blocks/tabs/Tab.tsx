import { memo, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { DSText } from '../text/DSText';
import { DSGrid } from '../tokens/spacing';
import { DSTypography } from '../tokens/typography';
import { touchSlopOf } from '../../base/touch-slop';
import { Touchable } from '../../base/Touchable';

/** Limits the font size of the titles, so that a single word fits into its tab. */
const LARGEST_SCALE = 1.3;

export type RenderTabTitle = (title: string, isActive: boolean) => ReactNode;

interface Props {
  title: string;
  isActive?: boolean;
  onPress: () => void;
  renderTitle?: RenderTabTitle;
}

export const Tab = memo(function Tab({ title, isActive = false, onPress, renderTitle }: Props) {
  return (
    <Touchable
      accessibilityRole="tab"
      accessibilityLabel={title}
      aria-selected={isActive}
      hitSlop={touchSlop}
      onPress={onPress}
      style={styles.tab}
    >
      {renderTitle ? renderTitle(title, isActive) : <TabTitle title={title} isActive={isActive} />}
    </Touchable>
  );
});

export const TabTitle = ({ title, isActive }: { title: string; isActive: boolean }) => (
  <DSText
    typography={isActive ? 'p2Regular' : 'p2Light'}
    color={isActive ? 'textPrimary' : 'textTertiary'}
    textAlign="center"
    maxFontSizeMultiplier={LARGEST_SCALE}
    style={styles.title}
  >
    {title}
  </DSText>
);

const slop = touchSlopOf(DSTypography.p2Light.lineHeight);
const touchSlop = { top: slop, bottom: slop };

const styles = StyleSheet.create({
  tab: { alignItems: 'center', flex: 1, justifyContent: 'center', paddingHorizontal: DSGrid[12] },
  title: { maxWidth: '100%' },
});
