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
  /** Shown instead of the “Back” button. */
  progressBarText?: string;
  /** If true, the last of several pages has a “Back” button. */
  shouldShowBackButton?: boolean;
  /** If true, `shouldShowBackButton` applies to all pages except the first. */
  hasBackOnEachPage?: boolean;
  onPressBack?: () => void;
  onPressClose?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Shows which page of a story the member is on, with buttons to go back and to close the story. */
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

/** Uses `memo`, because turning a page changes only one of the bars. */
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
