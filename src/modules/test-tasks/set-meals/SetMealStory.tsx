import { DSButton } from 'design-system';
import type { StoryCarouselHandle } from 'design-system/blocks/stories/DSStoryCarousel';
import { useRef, useState } from 'react';

import type { MealType } from '~/domain/meal/meal-type';
import { TaskScreenMode } from '~/shared/task-screens/task-screen-mode';
import { TaskStory, type TaskPage } from '~/shared/task-screens/TaskStory';
import '~/translations/en/set-meals';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

import { EAT_ALL, getSetMealStory } from './set-meal-story';

interface Props {
  isCookies: boolean;
  mealType: MealType;
  mode: TaskScreenMode;
  tagLineLabel?: string;
}

/**
 * Instructions for eating a set meal. Members who are about to eat it agree to finish it, and then open the
 * scanner.
 */
export function SetMealStory({ isCookies, mealType, ...instructions }: Props) {
  const navigation = useAppNavigation();
  const story = useRef<StoryCarouselHandle>(null);
  const [hasAgreed, setHasAgreed] = useState(false);
  const agree = () => {
    setHasAgreed(true);
    story.current?.nextPage();
  };
  const scan = {
    text: t('set-meals.cta-barcode-to-start'),
    onPress: () => navigation.push('SetMealScanner'),
  };

  const pages = getSetMealStory(isCookies, mealType);
  const last = pages.pop()!;
  const addAnswers = (page: TaskPage): TaskPage =>
    page.id === EAT_ALL
      ? {
          ...page,
          isLocked: !hasAgreed,
          foot: <DSButton variant="primary" size="xl" text={t('set-meals.i-understand')} onPress={agree} />,
        }
      : page;
  const isToDo = instructions.mode === TaskScreenMode.Incomplete;
  return (
    <TaskStory
      {...instructions}
      story={story}
      pages={isToDo ? [...pages.map(addAnswers), { ...last, finish: { confirm: scan } }] : pages}
    />
  );
}
