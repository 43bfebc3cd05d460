import { isBefore } from 'date-fns';
import { DSGrid, DSIcon } from 'design-system';
import { StyleSheet, View } from 'react-native';

import { ContentBlock } from '~/domain/test-programme/content-blocks';
import { useTimelineContent } from '~/shared/test-programme/timeline/use-timeline-content';
import { selectMetabolicResultsDate } from '~/store/slices/auth-selectors';
import { useAppSelector } from '~/store/store';
import '~/translations/en/test-journal';
import { t } from '~/translations/i18n';

import { EmptyState } from './EmptyState';

interface Props {
  date: Date;
  contentBlock: ContentBlock;
}

/**
 * Shown for a day on which nothing was logged or done. The text is about tasks until the member has results,
 * except on the typical-diet days.
 */
export function JournalEmptyState({ date, contentBlock }: Props) {
  const resultsDate = useAppSelector(selectMetabolicResultsDate);
  const areTasksKnown = useTimelineContent().length > 0;
  const isTypicalDiet = contentBlock === ContentBlock.OneOOne;
  const isAboutMeals = isTypicalDiet || (resultsDate !== undefined && !isBefore(date, resultsDate));
  // The tasks haven't loaded, so some may have been completed. The to-do list says that something is missing.
  if (!isAboutMeals && !areTasksKnown) return null;
  const missingMeals = isTypicalDiet
    ? 'test-journal.empty-message-missing-meals-onboarding'
    : 'test-journal.empty-message-missing-meals';
  return (
    <View style={styles.place}>
      <EmptyState
        view={
          <DSIcon
            name={isAboutMeals ? 'LunchCentrePlusThin' : 'Notebook3Thin'}
            size="xxxl"
            color="textQuaternary"
          />
        }
        description={t(isAboutMeals ? missingMeals : 'test-journal.empty-message-missing-tasks')}
      />
    </View>
  );
}

const styles = StyleSheet.create({ place: { paddingBottom: DSGrid[64], paddingTop: DSGrid[40] } });
