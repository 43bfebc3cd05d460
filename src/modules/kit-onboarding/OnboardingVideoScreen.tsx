import type { VideoPlayer } from 'expo-video';
import { useEffect, useState } from 'react';

import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import { submitParticipantEvent } from '~/services/journal/participant-event-thunks';
import { useCallWhenInView } from '~/shared/navigation/use-call-when-in-view';
import { StoryVideoTitleKey } from '~/shared/story-video/story-video-title-key';
import { FilmScreen } from '~/shared/task-screens/FilmScreen';
import { useAppDispatch } from '~/store/store';
import { useAppNavigation } from '~/utils/navigation';

const PATIENCE_MS = 10_000;

/** Shows the welcome film to new members. They can't close it. */
export function OnboardingVideoScreen() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const [player, setPlayer] = useState<VideoPlayer | null>(null);

  const goOn = () => navigation.replace('KitTracking', { canHold: false });
  const finish = () => {
    void dispatch(submitParticipantEvent({ event_type: ParticipantEventKey.OnboardingVideo }));
    goOn();
  };
  useCallWhenInView(useIsUnplayable(player), goOn);
  return (
    <FilmScreen
      onClose={null}
      film={StoryVideoTitleKey.Onboarding1}
      onFinish={finish}
      playerRef={setPlayer}
    />
  );
}

/** Whether the film has failed, or hasn't loaded within `PATIENCE_MS`. The app then skips it. */
function useIsUnplayable(player: VideoPlayer | null) {
  const [isUnplayable, setIsUnplayable] = useState(false);
  useEffect(() => {
    if (!player || player.status === 'readyToPlay') return undefined;
    const timer = setTimeout(() => setIsUnplayable(true), PATIENCE_MS);
    const subscription = player.addListener('statusChange', ({ status }) => {
      if (status === 'readyToPlay') clearTimeout(timer);
      if (status === 'error') setIsUnplayable(true);
    });
    return () => {
      clearTimeout(timer);
      subscription.remove();
    };
  }, [player]);
  return isUnplayable;
}
