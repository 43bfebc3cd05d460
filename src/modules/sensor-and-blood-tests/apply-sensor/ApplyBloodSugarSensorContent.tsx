import { DSButton } from 'design-system';
import type { StoryCarouselHandle } from 'design-system/blocks/stories/DSStoryCarousel';
import { useRef, useState } from 'react';

import { CgmSensorType } from '~/domain/test-programme/study';
import { useUserLibreLinkInfoQuery } from '~/services/monolith/users';
import { openIntercomChat } from '~/shared/support/kiv-intercom';
import { StoryButtons } from '~/shared/task-screens/StoryButtons';
import { TaskScreenMode } from '~/shared/task-screens/task-screen-mode';
import { TaskStory, type InformationPage, type TaskPage } from '~/shared/task-screens/TaskStory';
import '~/translations/en/blood-sugar-sensor';
import { t } from '~/translations/i18n';

import { ReaderAppAccount } from '../reader-app/ReaderAppAccount';
import { useSensor } from '../use-sensor';
import type { SensorStory } from './sensor-story';
import { libre2PlusStory, libreLinkStory } from './libre-link-story';
import { libre3Story } from './libre-3-story';

const stories: Readonly<Record<CgmSensorType, SensorStory>> = {
  LIBRE_14_DAY: libreLinkStory,
  LIBRE_2_PLUS: libre2PlusStory,
  LIBRE_3: libre3Story,
};

const ACCOUNT = 'libre-link-info';
const SIGN_IN_CHECK = 'sign-in-check';

interface Props {
  mode: TaskScreenMode;
  tagLineLabel?: string;
  askForTime: () => void;
}

/**
 * Instructions for applying the sensor. It only works with one account of the reader app. The page with this
 * account is locked until the account has loaded. Members who signed in with another account first have to
 * install the reader app again.
 */
export function ApplyBloodSugarSensorContent({ askForTime, ...instructions }: Props) {
  const carousel = useRef<StoryCarouselHandle>(null);
  const { data: account } = useUserLibreLinkInfoQuery();
  const [hasAnswered, setHasAnswered] = useState(false);
  const [hasWrongAccount, setHasWrongAccount] = useState(false);
  const { type, isInBritain } = useSensor();
  if (!type) return null;
  const story = stories[type];
  const introduction = story.introduction(isInBritain);
  const isPreview = instructions.mode === TaskScreenMode.Preview;

  const answer = (isRight: boolean) => () => {
    setHasAnswered(true);
    setHasWrongAccount(!isRight);
    carousel.current?.nextPage();
  };

  const accountPage: InformationPage = {
    id: ACCOUNT,
    // Locked until the account has loaded. If the member has none (`null`), the page tells them to contact
    // us.
    isLocked: account === undefined,
    image: story.accountPicture,
    miniTitle: t('apply-blood-sugar-sensor.step-mini-title', { number: 2 }),
    title: t('apply-blood-sugar-sensor.title-4'),
    hasTagLine: false,
    content: <ReaderAppAccount />,
    foot: account ? undefined : (
      <DSButton
        variant="primary"
        size="xl"
        text={t('apply-blood-sugar-sensor.cta-contact-us')}
        onPress={() => openIntercomChat(story.chatOrigin, 'chat')}
      />
    ),
  };
  const cancel = { text: t(story.signInCheck.cancel), onPress: answer(false) };
  const signInCheck: InformationPage = {
    ...story.signInCheck.page(),
    id: SIGN_IN_CHECK,
    isLocked: !hasAnswered,
    foot: (
      <StoryButtons
        confirm={{ text: t(story.signInCheck.confirm), onPress: answer(true) }}
        {...(story.signInCheck.isCancelAbove ? { above: cancel } : { otherwise: cancel })}
      />
    ),
  };
  const deleteApp: InformationPage = {
    ...story.deleteApp.page(),
    id: 'delete-app',
    isLocked: true,
    foot: (
      <DSButton
        variant="primary"
        size="xl"
        text={t(story.deleteApp.confirm)}
        onPress={() => carousel.current?.goToPage(introduction.length)}
      />
    ),
  };
  const ending: InformationPage = {
    ...story.ending(),
    hasTagLine: false,
    finish: { confirm: { text: t('apply-blood-sugar-sensor.cta-confirm'), onPress: askForTime } },
  };

  const pages: TaskPage[] = [
    ...introduction,
    ...(isPreview ? [] : [accountPage]),
    ...(account === null
      ? []
      : [
          signInCheck,
          ...(hasWrongAccount ? [deleteApp] : []),
          ...story.steps(isInBritain),
          ...(instructions.mode === TaskScreenMode.Incomplete ? [ending] : []),
        ]),
  ];
  const pageAfterDeletion = isPreview ? SIGN_IN_CHECK : ACCOUNT;
  return (
    <TaskStory
      {...instructions}
      pages={pages}
      story={carousel}
      // Removes the page about deleting the app, once the member has followed it and returned to an earlier
      // page.
      onPageChanged={(pageId) => pageId === pageAfterDeletion && setHasWrongAccount(false)}
    />
  );
}
