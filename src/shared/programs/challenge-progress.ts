import { differenceInCalendarDays } from 'date-fns';

import type { ProgramChallengeTask } from '~/domain/programs/program-levels';
import type { ProgramChallengeType, ProgramTaskStatus } from '~/domain/programs/program-types';
import '~/translations/en/programs';
import { t } from '~/translations/i18n';
import { newDateWithArgs } from '~/utils/dates';

export const getChallengeTarget = ({
  progress,
  challengeInterval,
  entityCount,
  quantity,
}: ProgramChallengeTask): number => progress?.target ?? challengeInterval ?? entityCount ?? quantity ?? 1;

export function getProgressText(status: ProgramTaskStatus, currentProgress: number, targetProgress: number) {
  switch (status) {
    case 'COMPLETED':
      return t('programs.challenge.progress-screen.progress-complete');
    case 'SKIPPED':
      return t('programs.challenge.progress-screen.progress-skipped');
    case 'IN_PROGRESS':
      return t('programs.challenge.progress-screen.progress', { currentProgress, targetProgress });
    default:
      return '';
  }
}

const actions = {
  LOG: 'programs.challenge.progress-screen.history-action-log',
  SCAN: 'programs.challenge.progress-screen.history-action-scan',
  SAVE: 'programs.challenge.progress-screen.history-action-save',
} as const;

/** Returns how and when an item counted towards a challenge. */
export function getScoreLabel(challengeType: ProgramChallengeType | undefined, timestamp?: string): string {
  if (!timestamp) return '';
  const action = challengeType ? t(actions[challengeType]) : '';
  const daysAgo = differenceInCalendarDays(new Date(), newDateWithArgs(timestamp));
  // After a flight across the date line, the timestamp may be on the following day.
  if (daysAgo <= 0) return t('programs.challenge.progress-screen.history-today', { action });
  if (daysAgo === 1) return t('programs.challenge.progress-screen.history-yesterday', { action });
  return t('programs.challenge.progress-screen.history-x-days-ago', { action, daysAgo });
}
