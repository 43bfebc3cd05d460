import { memo } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { DSRoundButton } from '../buttons/DSRoundButton';
import { DSRow } from '../../base/DSRow';
import { DSText } from '../text/DSText';
import { DSGrid } from '../tokens/spacing';
import { DSTypography } from '../tokens/typography';
import { touchSlopOf } from '../../base/touch-slop';
import { Touchable } from '../../base/Touchable';
import { PageBars } from './PageBars';
import { getBarColor, type StoryColorMode } from './story-colors';

interface Props {
  currentIndex: number;
  numberOfElements: number;
  mode: StoryColorMode;
  /** In place of the way back. */
  progressBarText?: string;
  /** On the last page of several, … */
  shouldShowBackButton?: boolean;
  /** … or on all but the first. */
  hasBackOnEachPage?: boolean;
  onPressBack?: () => void;
  onPressClose?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Where in its story the member is, and the ways out. */
export function StoryProgressBar({
  currentIndex,
  numberOfElements,
  mode,
  progressBarText,
  shouldShowBackButton = false,
  hasBackOnEachPage = false,
  onPressBack,
  onPressClose,
  style,
}: Props) {
  const { top } = useSafeAreaInsets();
  const hasBars = numberOfElements > 1;
  const leadsBack = currentIndex > 0 && (hasBackOnEachPage || currentIndex === numberOfElements - 1);

  return (
    <View style={[{ marginTop: hasBars ? DSGrid[40] : Math.max(top, DSGrid[16]) }, style]}>
      {hasBars ? (
        <PageBars
          currentIndex={currentIndex}
          numberOfElements={numberOfElements}
          style={styles.bars}
          renderBar={(isViewed) => <Bar mode={mode} isViewed={isViewed} />}
        />
      ) : null}
      <DSRow style={styles.row}>
        <View style={styles.left}>
          {progressBarText ? (
            <DSText typography="p2Light" color={mode === 'Dark' ? 'textInverse' : 'textPrimary'}>
              {progressBarText}
            </DSText>
          ) : leadsBack && shouldShowBackButton ? (
            <Touchable
              accessibilityRole="button"
              accessibilityLabel="Back"
              hitSlop={touchSlopOf(DSTypography.p2Light.lineHeight)}
              onPress={onPressBack}
            >
              <DSText typography="p2Light" color={mode === 'Dark' ? 'textInverse' : 'textTertiary'}>
                Back
              </DSText>
            </Touchable>
          ) : null}
        </View>
        {onPressClose ? (
          <DSRoundButton
            variant={mode === 'LightGrey' ? 'quaternary' : 'quinary'}
            size="m"
            iconName="CloseSmall"
            accessibilityLabel="Close"
            onPress={onPressClose}
          />
        ) : null}
      </DSRow>
    </View>
  );
}

/** One a page, of which a turn changes one. */
const Bar = memo(function Bar({ mode, isViewed }: { mode: StoryColorMode; isViewed: boolean }) {
  const backgroundColor = getBarColor({ mode, isViewed });
  const opacity = isViewed || mode === 'Light' ? 1 : 0.4;
  return <View style={[styles.bar, { backgroundColor, opacity }]} />;
});

const styles = StyleSheet.create({
  bars: { marginBottom: DSGrid[16], marginTop: DSGrid[24] },
  bar: { borderRadius: 1, flex: 1, height: 2 },
  row: { alignItems: 'center', gap: DSGrid[8], justifyContent: 'space-between' },
  left: { alignItems: 'flex-start', flexShrink: 1 },
});
