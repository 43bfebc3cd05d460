import doBloodTest1 from 'assets/images/tasks/task/do-blood-test/blood_test_1.png';
import doBloodTest2 from 'assets/images/tasks/task/do-blood-test/blood_test_2.png';
import doBloodTest3 from 'assets/images/tasks/task/do-blood-test/blood_test_3.png';
import doBloodTest4 from 'assets/images/tasks/task/do-blood-test/blood_test_4.png';
import doBloodTest5 from 'assets/images/tasks/task/do-blood-test/blood_test_5.png';

import { StoryVideoTitleKey } from '~/shared/story-video/story-video-title-key';
import { safetyPage } from '~/shared/task-screens/safety-pages';
import { TaskScreenMode } from '~/shared/task-screens/task-screen-mode';
import { TaskStory, type InformationPage, type TaskPage } from '~/shared/task-screens/TaskStory';
import '~/translations/en/blood-test-task';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

import { useLeaveBloodTest } from '../blood-test/use-leave-blood-test';

/** Instructions for the blood spot test, in which blood from a finger dries on a card. */
export function BloodSpotCardStory(instructions: { mode: TaskScreenMode; tagLineLabel?: string }) {
  const navigation = useAppNavigation();
  const photograph = () => navigation.push('BloodSpotCardCamera', { purpose: 'blood-spot-card-image' });
  const ending: InformationPage = {
    image: doBloodTest5,
    miniTitle: t('blood-test-task.mini-title-4'),
    title: t('blood-test-task.title-4'),
    finish: { confirm: { text: t('blood-test-task.cta-log'), onPress: photograph } },
  };
  const isToDo = instructions.mode === TaskScreenMode.Incomplete;
  return (
    <TaskStory
      {...instructions}
      pages={[...getPages(), ...(isToDo ? [ending] : [])]}
      onClose={useLeaveBloodTest(instructions.mode)}
    />
  );
}

const getPages = (): TaskPage[] => [
  {
    image: doBloodTest1,
    miniTitle: t('blood-test-task.mini-title-0'),
    title: t('blood-test-task.title-0'),
    richBody: 'blood-test-task.body-0',
  },
  safetyPage('blood'),
  { film: StoryVideoTitleKey.BloodFatAndBloodTest, turnsPageAtEnd: true },
  {
    image: doBloodTest2,
    miniTitle: t('blood-test-task.mini-title-1'),
    title: t('blood-test-task.title-1'),
    richBody: 'blood-test-task.body-1',
  },
  {
    image: doBloodTest3,
    miniTitle: t('blood-test-task.mini-title-2'),
    title: t('blood-test-task.title-2'),
    richBody: 'blood-test-task.body-2',
  },
  {
    image: doBloodTest4,
    miniTitle: t('blood-test-task.mini-title-3'),
    title: t('blood-test-task.title-3'),
    richBody: 'blood-test-task.body-3',
  },
];
