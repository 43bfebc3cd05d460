import { StackActions } from '@react-navigation/native';
import { DSColors, DSScreen } from 'design-system';
import type { ReactNode } from 'react';
import type { ImageSourcePropType } from 'react-native';

import type { ParticipantEvent } from '~/domain/test-programme/participant-events';
import { showActionSheet } from '~/platform/dialogs';
import type { TaskRouteParams } from '~/shared/navigation/task-route-params';
import { useTimelineContentForKey } from '~/shared/test-programme/timeline/use-timeline-content';
import { useCheckShouldAllowEditTask } from '~/shared/test-programme/use-check-should-allow-edit-task';
import '~/translations/en/task-screens';
import { t } from '~/translations/i18n';
import { useAppNavigation, useAppRoute } from '~/utils/navigation';

import { CompletedTaskContent } from './CompletedTaskContent';
import { HoldingPageContent } from './HoldingPageContent';
import { OnceTestsAreKnown } from './OnceTestsAreKnown';
import { TaskScreenMode } from './task-screen-mode';
import { useCalcTaskScreenMode } from './use-calc-task-screen-mode';
import { useTaskTagLineLabel } from './use-task-tag-line-label';

/** An option in the menu of a completed task. */
export interface EditOption {
  label: string;
  onPress: (completedEvent: ParticipantEvent) => void;
}

interface Props {
  participantEventKey: string;
  /** Whether the task is done. Default: whether it has an event. */
  isDone?: boolean;
  /** Id of the retest that the task belongs to. Default: the retest on the day that the diary shows. */
  testConfigId?: string;
  /** Shown on the pages before the instructions. */
  image: ImageSourcePropType;
  /** Shown instead of `image` once the task is done. */
  completedImage?: ImageSourcePropType;
  /**
   * Title of the page that members see until the day of the task. If missing, they see the instructions at
   * once.
   */
  holdingTitle?: string;
  /**
   * If true, the page before the task's day also links to the instructions as they look once the task is
   * done.
   */
  isReviewOffered?: boolean;
  /** Title of the page once the task is done. Default: the title in the programme's content. */
  completedTitle?: string;
  completedBody?: string;
  editLabel?: string;
  editOptions?: readonly EditOption[];
  /** Renders the instructions. The button that completes the task belongs only to the mode `Incomplete`. */
  children: (instructions: { mode: TaskScreenMode; tagLineLabel?: string }) => ReactNode;
}

/**
 * The screen of a task. Shows its instructions. Before the task's day, and once the task is done, shows
 * another page first.
 */
export const GenericTaskScreen = (props: Props) => (
  <OnceTestsAreKnown>
    <Task {...props} />
  </OnceTestsAreKnown>
);

function Task(props: Props) {
  const { participantEventKey, testConfigId, isDone, image, holdingTitle, isReviewOffered, children } = props;
  const navigation = useAppNavigation();
  const { name, params } = useAppRoute();
  const { initialMode, holdingEnabled = true } = (params as TaskRouteParams) ?? {};
  const task = { participantEventKey, initialMode, testConfigId, isDone };
  const { mode, completedEvent } = useCalcTaskScreenMode(task);
  const tagLineLabel = useTaskTagLineLabel(mode);
  const openInstructions = (as: TaskScreenMode) =>
    navigation.dispatch(StackActions.push(name, { ...params, holdingEnabled: false, initialMode: as }));
  const review = () => openInstructions(TaskScreenMode.Completed);

  const getContent = () => {
    if (holdingEnabled && mode === TaskScreenMode.Completed && completedEvent) {
      return <CompletedPage {...props} event={completedEvent} onReviewInstructions={review} />;
    }
    if (holdingEnabled && mode === TaskScreenMode.Preview && holdingTitle !== undefined) {
      const ctaLabel = t('holding-page-content.preview-instructions');
      const ctaOnPress = () => openInstructions(mode);
      return (
        <HoldingPageContent
          storyInformationPageProps={{ image, title: holdingTitle, tagLineLabel, ctaLabel, ctaOnPress }}
          onReviewInstructions={isReviewOffered ? review : undefined}
        />
      );
    }
    return children({ mode, tagLineLabel });
  };
  return (
    <DSScreen scrollDisabled horizontalPadding={false}>
      {getContent()}
    </DSScreen>
  );
}

interface CompletedPageProps extends Props {
  event: ParticipantEvent;
  onReviewInstructions: () => void;
}

function CompletedPage({
  participantEventKey,
  image,
  completedImage = image,
  completedTitle,
  completedBody,
  editLabel = t('holding-page-content.edit-task'),
  editOptions = [],
  event,
  onReviewInstructions,
}: CompletedPageProps) {
  const content = useTimelineContentForKey(participantEventKey);
  const isEditable = useCheckShouldAllowEditTask({ participantEventKey });
  const showEditOptions = () =>
    showActionSheet({
      options: [
        ...editOptions.map(({ label }) => label),
        t('holding-page-content.action-sheet-option-cancel'),
      ],
      destructiveButtonIndex: editOptions.length,
      tintColor: DSColors.textPrimary,
      onPress: (index) => editOptions[index]?.onPress(event),
    });
  return (
    <CompletedTaskContent
      completedAt={event.measured_at}
      image={completedImage}
      title={completedTitle ?? (content?.completedTitle || content?.name) ?? ''}
      body={completedBody}
      editLabel={editOptions.length > 0 ? editLabel : undefined}
      onEdit={isEditable ? showEditOptions : undefined}
      onReviewInstructions={onReviewInstructions}
    />
  );
}
