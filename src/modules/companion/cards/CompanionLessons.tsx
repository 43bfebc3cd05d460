import { DSActivityCard } from 'design-system';
import { DebouncedPressable } from 'design-system/base/DebouncedPressable';
import { useMemo } from 'react';

import type { ContentBlock } from '~/domain/test-programme/content-blocks';
import { useEnableCompanionPreResults } from '~/shared/member/use-enable-companion-homepage';
import { useParticipantEvents } from '~/shared/test-programme/use-participant-events';
import { useUnlockedContentBlocks } from '~/shared/test-programme/timeline/use-content-blocks';
import { useOnJournalItemSelected } from '~/shared/test-programme/timeline/use-on-journal-item-selected';
import {
  useTasksByBlockByDay,
  useLoadedTimelineContent,
} from '~/shared/test-programme/timeline/use-timeline-content';
import { selectHasPlanStarted } from '~/store/slices/auth-selectors';
import { updateViewingDate } from '~/store/slices/journal';
import { useAppDispatch, useAppSelector } from '~/store/store';
import '~/translations/en/companion';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';
import { useToday } from '~/utils/use-today';

import { useCompanionComponent } from '../list/component-context';
import { CompanionVerticalList } from '../templates/CompanionVerticalList';

const beforeResults = ['test_day', 'pre_test', 'test'];
const usually = [...beforeResults, '101', '102', '103'];
const SHOWN = 3;

/** Returns a few lessons: first unread ones that are open to the member, then ones that they have read. */
function useDisplayedLessons() {
  const { flatOrderedContent } = useTasksByBlockByDay();
  const { completedEvents } = useParticipantEvents();
  const unlocked = useUnlockedContentBlocks();
  const hasPlanStarted = useAppSelector(selectHasPlanStarted);
  const excluded = useEnableCompanionPreResults() && !hasPlanStarted ? beforeResults : usually;

  return useMemo(() => {
    const read = new Set(completedEvents.map(({ event_type }) => event_type));
    const isOpen = (block: ContentBlock) => unlocked.includes(block) && !excluded.includes(block);
    const lessonsOf = (blocks: typeof flatOrderedContent) => blocks.flatMap(({ data }) => data);
    const unread = lessonsOf(flatOrderedContent.filter(({ block }) => isOpen(block)))
      .filter(({ eventType }) => !read.has(eventType))
      .reverse();
    const done = lessonsOf(flatOrderedContent).filter(({ eventType }) => read.has(eventType));
    return [
      ...unread.map((lesson) => ({ ...lesson, isRead: false })),
      ...done.map((lesson) => ({ ...lesson, isRead: true })),
    ].slice(0, SHOWN);
  }, [flatOrderedContent, completedEvents, unlocked, excluded]);
}

export function CompanionLessons() {
  const navigation = useAppNavigation();
  const { handleCompanionComponentContentTapped } = useCompanionComponent();
  const content = useLoadedTimelineContent();
  const lessons = useDisplayedLessons();
  const dispatch = useAppDispatch();
  const today = useToday();
  const { onTaskSelected } = useOnJournalItemSelected(today);
  return (
    <CompanionVerticalList
      title={t('companion.lessons.title')}
      onPress={() => navigation.navigate('PastLessons')}
      query={{ ...content, currentData: content.currentData && lessons }}
      describe={({ eventType, title }) => ({ id: eventType, title })}
      renderContent={({ eventType, title, image, typeDescriptor, isRead }, contentIndex) => (
        <DebouncedPressable
          accessibilityRole="button"
          onPress={() => {
            const content = { contentId: eventType, contentIndex, contentTitle: title };
            handleCompanionComponentContentTapped(content);
            dispatch(updateViewingDate(today));
            onTaskSelected(eventType, 'my_lessons');
          }}
        >
          <DSActivityCard
            title={title}
            imageSource={image}
            info={typeDescriptor ?? ''}
            isCompleted={isRead}
          />
        </DebouncedPressable>
      )}
    />
  );
}
