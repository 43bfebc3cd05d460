import type { ImageSourcePropType } from 'react-native';

import '~/translations/en/task-screens';
import { t } from '~/translations/i18n';
import { newDateWithArgs } from '~/utils/dates';
import { formatRelativeWithoutTime, getReadableHours } from '~/utils/format-dates';

import { HoldingPageContent } from './HoldingPageContent';

interface Props {
  /** An ISO text. */
  completedAt: string;
  image: ImageSourcePropType;
  title: string;
  body?: string;
  /** Of the link to change what was done. */
  editLabel?: string;
  /** Without it the link is there, and says that it is too late. */
  onEdit?: () => void;
  onReviewInstructions: () => void;
}

/** Tells when the task was done, and leads to its instructions and to changing it. */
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
