import doBloodTestTasso1 from 'assets/images/tasks/task/do-blood-test-tasso/do_blood_test_tasso_1.png';
import doBloodTestTassoAssemble1 from 'assets/images/tasks/task/do-blood-test-tasso/do_blood_test_tasso_assemble_1.png';
import doBloodTestTassoCollect1 from 'assets/images/tasks/task/do-blood-test-tasso/do_blood_test_tasso_collect_1.png';
import doBloodTestTassoPackage1 from 'assets/images/tasks/task/do-blood-test-tasso/do_blood_test_tasso_package_1.png';
import type { StoryCarouselHandle } from 'design-system/blocks/stories/DSStoryCarousel';
import { useRef } from 'react';
import type { ImageSourcePropType } from 'react-native';

import type { BloodSpotCard } from '~/domain/test-programme/blood-tests-of-day';
import { StoryVideoTitleKey as Film } from '~/shared/story-video/story-video-title-key';
import { safetyPage } from '~/shared/task-screens/safety-pages';
import { TaskScreenMode } from '~/shared/task-screens/task-screen-mode';
import { TaskStory, type FilmPage, type TaskPage } from '~/shared/task-screens/TaskStory';
import '~/translations/en/blood-tests';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

import { useLeaveBloodTest } from '../blood-test/use-leave-blood-test';
import { EnoughBloodAnswers, enoughBloodPage } from './enough-blood-page';

interface Props {
  mode: TaskScreenMode;
  tagLineLabel?: string;
  /** Set if the test is already logged. The member then changes this card instead of logging another one. */
  card?: BloodSpotCard;
}

/** Instructions for the device that draws blood from the arm, with a film for each step. */
export function DeviceStory({ card, ...instructions }: Props) {
  const navigation = useAppNavigation();
  const carousel = useRef<StoryCarouselHandle>(null);
  const answers = (
    <EnoughBloodAnswers
      onReachOut={() => navigation.push('BloodResultsReachOut')}
      onConfirm={() => carousel.current?.nextPage()}
    />
  );
  const logButton: FilmPage['button'] = {
    text: t('blood-test-tasso-task.package.log-blood-test-cta'),
    accessibilityHint: t('blood-test-tasso-task.package.log-blood-test-cta-accessibility-hint'),
    iconName: 'ArrowRightSmallRightAligned',
    iconPosition: 'right',
    onPress: () => navigation.push('BloodTestMeasurementTimePicker', { existingBloodSpotCard: card }),
  };
  const pages: TaskPage[] = [
    {
      image: doBloodTestTasso1,
      miniTitle: t('blood-test-tasso-task.mini-title-1'),
      title: t('blood-test-tasso-task.title-1'),
      richBody: 'blood-test-tasso-task.body-1',
    },
    safetyPage('blood'),
    ...part('assemble', doBloodTestTassoAssemble1, assembleFilms),
    ...part('collect', doBloodTestTassoCollect1, collectFilms),
    ...(instructions.mode === TaskScreenMode.Incomplete ? [enoughBloodPage(answers)] : []),
    // A preview has no button to log the test: the member hasn't taken blood yet, and can't delete a logged
    // test.
    ...part(
      'package',
      doBloodTestTassoPackage1,
      packageFilms,
      instructions.mode === TaskScreenMode.Preview ? undefined : logButton,
    ),
  ];
  return (
    <TaskStory
      {...instructions}
      pages={pages}
      story={carousel}
      onClose={useLeaveBloodTest(instructions.mode)}
    />
  );
}

const part = (
  name: 'assemble' | 'collect' | 'package',
  image: ImageSourcePropType,
  films: readonly Film[],
  lastButton?: FilmPage['button'],
): TaskPage[] => [
  {
    image,
    miniTitle: t(`blood-test-tasso-task.${name}.mini-title-1`),
    title: t(`blood-test-tasso-task.${name}.title-1`),
    richBody: `blood-test-tasso-task.${name}.body-1`,
  },
  ...films.map((film, index) => ({
    film,
    progressText: t(`blood-test-tasso-task.${name}.step-label`, { index: index + 1, count: films.length }),
    button: index === films.length - 1 ? lastButton : undefined,
  })),
];

const assembleFilms = [
  Film.TassoAssemble1,
  Film.TassoAssemble2,
  Film.TassoAssemble3,
  Film.TassoAssemble4,
  Film.TassoAssemble5,
  Film.TassoAssemble6,
  Film.TassoAssemble7,
  Film.TassoAssemble8,
  Film.TassoAssemble9,
];
const collectFilms = [
  Film.TassoCollect1,
  Film.TassoCollect2,
  Film.TassoCollect3,
  Film.TassoCollect4,
  Film.TassoCollect5,
  Film.TassoCollect6,
  Film.TassoCollect7,
  Film.TassoCollect8,
  Film.TassoCollect9,
  Film.TassoCollect10,
  Film.TassoCollect11,
  Film.TassoCollect12,
];
const packageFilms = [Film.TassoPackage1, Film.TassoPackage2, Film.TassoPackage3];
