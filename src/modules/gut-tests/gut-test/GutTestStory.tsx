import intro from 'assets/images/tasks/task/do-gut-health-test/gut_health_test_1.png';
import bagGB from 'assets/images/tasks/task/do-gut-health-test/gut_health_test_10_bag_gb.png';
import bagUS from 'assets/images/tasks/task/do-gut-health-test/gut_health_test_10_bag_us.png';
import collected from 'assets/images/tasks/task/do-gut-health-test/gut_health_test_11.png';
import layOut from 'assets/images/tasks/task/do-gut-health-test/gut_health_test_2.png';
import peeFirst from 'assets/images/tasks/task/do-gut-health-test/gut_health_test_3.png';
import sheet from 'assets/images/tasks/task/do-gut-health-test/gut_health_test_4.png';
import openTube from 'assets/images/tasks/task/do-gut-health-test/gut_health_test_5.png';
import fillSpoon from 'assets/images/tasks/task/do-gut-health-test/gut_health_test_6.png';
import putBack from 'assets/images/tasks/task/do-gut-health-test/gut_health_test_7.png';
import shake from 'assets/images/tasks/task/do-gut-health-test/gut_health_test_8.png';
import closeTight from 'assets/images/tasks/task/do-gut-health-test/gut_health_test_9.png';

import { SupportedCountry } from '~/domain/test-programme/study';
import { TaskScreenMode } from '~/shared/task-screens/task-screen-mode';
import { TaskStory, type InformationPage } from '~/shared/task-screens/TaskStory';
import { useStudyCountry } from '~/store/slices/auth-selectors';
import '~/translations/en/gut-health-test';
import { t } from '~/translations/i18n';

import { useOpenCollectionTime } from './use-open-collection-time';

const steps = [
  { image: intro, number: 1 },
  { image: layOut, number: 2 },
  { image: peeFirst, number: 3 },
  { image: sheet, number: 4 },
  { image: openTube, number: 5 },
  { image: fillSpoon, number: 6 },
  { image: putBack, number: 7 },
  { image: shake, number: 9 },
  { image: closeTight, number: 10 },
] as const;

interface Props {
  mode: TaskScreenMode;
  tagLineLabel?: string;
}

/** Step-by-step instructions for taking a stool sample. */
export function GutTestStory({ mode, tagLineLabel }: Props) {
  const isInBritain = useStudyCountry() === SupportedCountry.GB;
  const openCollectionTime = useOpenCollectionTime();
  const pages: InformationPage[] = [
    ...steps.map(({ image, number }) => ({
      image,
      miniTitle: t(`do-gut-health-test.mini-title-${number}`),
      title: t(`do-gut-health-test.title-${number}`),
      body: t(`do-gut-health-test.body-${number}`),
    })),
    {
      image: isInBritain ? bagGB : bagUS,
      miniTitle: t('do-gut-health-test.mini-title-11'),
      title: t(isInBritain ? 'do-gut-health-test.title-11-bag-gb' : 'do-gut-health-test.title-11-bag-us'),
      body: t('do-gut-health-test.body-11'),
    },
  ];
  if (mode === TaskScreenMode.Incomplete) {
    pages.push({
      image: collected,
      miniTitle: t('do-gut-health-test.mini-title-12'),
      title: t('do-gut-health-test.title-12'),
      finish: {
        confirm: { text: t('do-gut-health-test.cta-lets-go'), onPress: () => openCollectionTime('time') },
      },
    });
  }
  return <TaskStory mode={mode} tagLineLabel={tagLineLabel} pages={pages} />;
}
