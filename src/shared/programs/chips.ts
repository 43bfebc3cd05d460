import type { IconName } from 'design-system/blocks/icon/DSIcon';

import type { ProgramTaskType } from '~/domain/programs/program-types';

const taskTypes: Record<ProgramTaskType, { text: string; leftIconName: IconName }> = {
  LEARN: { text: 'Learn', leftIconName: 'Lightbulb' },
  CHALLENGE: { text: 'Challenge', leftIconName: 'Target' },
  REFLECT: { text: 'Reflect', leftIconName: 'Quiz' },
  RESULT: { text: 'Result', leftIconName: 'Test' },
};

const look = { size: 'M', unselectedColor: 'surfacePrimary' } as const;

export const getTaskChipProps = (taskType: ProgramTaskType) => ({ ...look, ...taskTypes[taskType] });

export const getTimeEstimateChipProps = (timeEstimate: string) => ({
  ...look,
  text: timeEstimate,
  leftIconName: 'Time' as const,
});
