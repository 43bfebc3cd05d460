import type { ImageSourcePropType } from 'react-native';

import '~/translations/en/task-screens';
import { t } from '~/translations/i18n';
import { newDateWithArgs } from '~/utils/dates';
import { formatRelativeWithoutTime, getReadableHours } from '~/utils/format-dates';

import { HoldingPageContent } from './HoldingPageContent';

interface Props {
  /** In ISO 8601 format. */
  completedAt: string;
  image: ImageSourcePropType;
  title: string;
  body?: string;
  /** Text of the link with which members change the task. */
  editLabel?: string;
  /** If missing, the link is disabled. */
  onEdit?: () => void;
  onReviewInstructions: () => void;
}

/** Shows when a task was done, with links to its instructions and to changing it. */
export function CompletedTaskContent({
  completedAt,
  editLabel,
  onEdit,
  onReviewInstructions,
  ...page
}: Props) {
  const moment = newDateWithArgs(completedAt);
  const when = { date: formatRelativeWithoutTime(moment), time: getReadableHours(moment) };
  return (
    <HoldingPageContent
      onReviewInstructions={onReviewInstructions}
      storyInformationPageProps={{
        ...page,
        miniTitle: t('holding-page-content.completed-mini-title', when),
        ctaLabel: editLabel,
        ctaOnPress: onEdit,
      }}
    />
  );
}
