import {
  DSGrid,
  DSRoundButton,
  DSRow,
  DSScreen,
  DSScreenColumn,
  DSText,
  DSTopNavigation,
} from 'design-system';
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { getUnlockedContentBlocks } from '~/domain/test-programme/block-days';
import { showActionSheet } from '~/platform/dialogs';
import { Loaded } from '~/shared/lists/Loaded';
import { selectAreEventsKnown } from '~/shared/member/is-member-known';
import { useMemberProgramme } from '~/shared/test-programme/member-programme';
import { useLockedContentBlocksWithDates } from '~/shared/test-programme/timeline/use-content-blocks';
import { useOnJournalItemSelected } from '~/shared/test-programme/timeline/use-on-journal-item-selected';
import { useLoadedTimelineContent } from '~/shared/test-programme/timeline/use-timeline-content';
import { useAppSelector } from '~/store/store';
import '~/translations/en/plan-progress';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';
import { useToday } from '~/utils/use-today';

import type { LessonFilter } from './LessonFilterPill';
import { MyLessonsFilterList } from './MyLessonsFilterList';
import { BlockTitle, PastLessonsList, type CompletionFilter } from './PastLessonsList';

const completionFilters: readonly CompletionFilter[] = ['all', 'complete', 'incomplete'];

/** Lists all lessons that are open to the member, read and unread. */
export function PastLessonsScreen() {
  const navigation = useAppNavigation();
  const content = useLoadedTimelineContent();
  // The events show which lessons are open. Without them, the screen would tell members with results to wait
  // for their results.
  const areEventsKnown = useAppSelector(selectAreEventsKnown);
  const programme = useMemberProgramme();
  const today = useToday();
  const unlocked = useMemo(() => getUnlockedContentBlocks(programme, today), [programme, today]);
  const locked = useLockedContentBlocksWithDates();
  const { onTaskSelected } = useOnJournalItemSelected(today);

  const [completionFilter, setCompletionFilter] = useState<CompletionFilter>('all');
  const [chosenFilter, setChosenFilter] = useState<LessonFilter>('all');
  const [onlyBlock] = unlocked;
  const lessonFilter = unlocked.length === 1 && onlyBlock ? onlyBlock : chosenFilter;

  const chooseCompletion = () =>
    showActionSheet({
      options: [...completionFilters, 'cancel' as const].map((option) =>
        t(`plan-progress.past-lessons.action-sheet.${option}`),
      ),
      cancelButtonIndex: completionFilters.length,
      onPress: (index) => setCompletionFilter((before) => completionFilters[index] ?? before),
    });

  const filterControl = (
    <DSRow style={styles.filter}>
      <DSText typography="p3Light">{t(`plan-progress.past-lessons.header.${completionFilter}`)}</DSText>
      <DSRoundButton
        size="m"
        variant="quaternary"
        iconName="FilterSmall"
        accessibilityLabel={t('plan-progress.past-lessons.filter')}
        onPress={chooseCompletion}
      />
    </DSRow>
  );
  return (
    <DSScreen
      backgroundColor="surfaceSecondary"
      scrollDisabled
      horizontalPadding={false}
      stickyHeader={
        <DSTopNavigation
          colorVariant="grey"
          title={t('plan-progress.past-lessons.title')}
          back={navigation.goBack}
          rightItems={{ defaultState: { items: [{ item: filterControl }] } }}
        />
      }
    >
      <View style={[DSScreenColumn, styles.body]}>
        <Loaded query={areEventsKnown ? content : { ...content, currentData: undefined, isFetching: true }}>
          {() => (
            <>
              <MyLessonsFilterList
                selectedFilter={lessonFilter}
                onClickPill={setChosenFilter}
                unlockedContentBlocks={unlocked}
                lockedContentBlocks={locked}
              />
              {lessonFilter === 'all' ? null : (
                <View style={styles.title}>
                  <BlockTitle block={lessonFilter} />
                </View>
              )}
              <PastLessonsList
                lessonFilter={lessonFilter}
                completionFilter={completionFilter}
                unlockedContentBlocks={unlocked}
                onTaskSelected={onTaskSelected}
              />
            </>
          )}
        </Loaded>
      </View>
    </DSScreen>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1 },
  filter: { alignItems: 'center', gap: DSGrid[8] },
  title: { paddingBottom: DSGrid[12], paddingHorizontal: DSGrid[16] },
});
