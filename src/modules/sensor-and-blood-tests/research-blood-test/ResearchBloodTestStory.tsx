import doResearchBloodTest1 from 'assets/images/tasks/task/do-research-blood-test/research_blood_test_1.png';
import doResearchBloodTest2 from 'assets/images/tasks/task/do-research-blood-test/research_blood_test_2.png';
import doResearchBloodTest3 from 'assets/images/tasks/task/do-research-blood-test/research_blood_test_3.png';

import { safetyPage } from '~/shared/task-screens/safety-pages';
import type { TaskScreenMode } from '~/shared/task-screens/task-screen-mode';
import { TaskStory } from '~/shared/task-screens/TaskStory';
import '~/translations/en/blood-tests';
import { t } from '~/translations/i18n';

import { useLeaveBloodTest } from '../blood-test/use-leave-blood-test';

interface Props {
  mode: TaskScreenMode;
  tagLineLabel?: string;
  isRetest?: boolean;
  onScan: () => void;
}

/** Instructions for the research blood test, which members take on an empty stomach. */
export function ResearchBloodTestStory({ isRetest = false, onScan, ...instructions }: Props) {
  return (
    <TaskStory
      {...instructions}
      onClose={useLeaveBloodTest(instructions.mode)}
      pages={[
        {
          image: doResearchBloodTest1,
          miniTitle: t('blood-test-research.mini-title-1'),
          title: t('blood-test-research.title-1'),
          richBody: 'blood-test-research.body-1',
        },
        safetyPage('blood'),
        {
          image: doResearchBloodTest2,
          miniTitle: t('blood-test-research.mini-title-2'),
          title: t('blood-test-research.title-2'),
          bullets: [
            { icon: 'Tick', text: 'blood-test-research.story-bullet-point-1' },
            // A retest has no test meals.
            ...(isRetest
              ? []
              : [{ icon: 'Tick', text: 'blood-test-research.story-bullet-point-2' } as const]),
          ],
        },
        {
          image: doResearchBloodTest3,
          miniTitle: t('blood-test-research.mini-title-3'),
          title: t('blood-test-research.title-3'),
          richBody: 'blood-test-research.body-3',
          finish: { confirm: { text: t('blood-test-research.button-cta'), onPress: onScan } },
        },
      ]}
    />
  );
}
