import { DSButton } from 'design-system';
import { useMemo, useState } from 'react';
import { View } from 'react-native';

import { OnboardingPager } from '~/modules/freemium-onboarding/page-templates/OnboardingPager';
import { PostCoreLoopOnboardingScreen } from '~/modules/freemium-onboarding/quiz/PostCoreLoopOnboardingScreen';
import { buildQuizPages, createQuizQuestions } from '~/modules/freemium-onboarding/quiz/quiz-pages';
import { useQuizAnswers } from '~/modules/freemium-onboarding/quiz/use-quiz-answers';
import { ScreenStage } from '~/shared/gallery/ScreenStage';
import { useAppDispatch } from '~/store/store';

const ignore = async () => undefined;
const pageIndex = { currentIndex: 0, goBack: ignore, goToPageAfter: ignore };

function Openings() {
  const dispatch = useAppDispatch();
  const answers = useQuizAnswers();
  const questions = useMemo(() => createQuizQuestions(dispatch), [dispatch]);
  const [firstPage] = useState(() =>
    buildQuizPages({ questions, answers, remindTomorrow: ignore, onFinish: ignore }).slice(0, 1),
  );
  const [opened, open] = useState<'nothing' | 'first page' | 'quiz'>('nothing');
  return (
    <View style={{ flex: 1 }}>
      <DSButton variant="primary" size="m" text="Close" onPress={() => open('nothing')} />
      <DSButton variant="primary" size="m" text="Open the first page" onPress={() => open('first page')} />
      <DSButton variant="primary" size="m" text="Open the quiz" onPress={() => open('quiz')} />
      {opened === 'first page' ? (
        <OnboardingPager pages={firstPage} pageIndex={pageIndex} onLeave={ignore} />
      ) : null}
      {opened === 'quiz' ? <PostCoreLoopOnboardingScreen /> : null}
    </View>
  );
}

/** Opens the quiz that follows the first meal or, for comparison, only its first page. */
export const QuizOpening = () => <ScreenStage name="PostCoreLoopOnboarding" screen={async () => Openings} />;
