import { DSGrid, DSIcon, DSText, Touchable } from 'design-system';
import { StyleSheet } from 'react-native';

import { useMissingSpecimens } from '~/shared/results/use-missing-specimens';
import { useShouldShowResultsTimeline } from '~/shared/results/use-should-show-results-timeline';
import '~/translations/en/results-timeline';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

/**
 * A link to the screen that says when the results will arrive. Shown from the end of the test day until all
 * results are there.
 */
export function ResultsTimelineButton() {
  const navigation = useAppNavigation();
  const isWaiting = useShouldShowResultsTimeline();
  const isIncomplete = useMissingSpecimens().length > 0;
  if (!isWaiting) return null;
  return (
    <Touchable
      accessibilityRole="link"
      hitSlop={DSGrid[12]}
      onPress={() => navigation.navigate('ResultsTimeline')}
      style={styles.link}
    >
      <DSText typography="p3Light" color="textTertiary" textAlign="center" style={styles.text}>
        {t(isIncomplete ? 'results-timeline.link-incomplete' : 'results-timeline.link')}
      </DSText>
      <DSIcon name="Info" size="xs" color="textTertiary" />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  link: {
    alignItems: 'center',
    alignSelf: 'center',
    flexDirection: 'row',
    gap: DSGrid[4],
    marginHorizontal: DSGrid[24],
    marginVertical: DSGrid[16],
  },
  text: { flexShrink: 1 },
});
