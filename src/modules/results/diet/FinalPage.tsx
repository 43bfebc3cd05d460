import dietFeedbackPlayback05 from 'assets/images/results-playback/diet-feedback-playback-05.png';
import { DSButton } from 'design-system';

import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import { calculateFeedbackType } from '~/domain/scores/feedback-type';
import { submitParticipantEvent } from '~/services/journal/participant-event-thunks';
import { useUserHasSeenDietAssessmentResults } from '~/shared/results/use-seen-results';
import { useAppDispatch } from '~/store/store';
import '~/translations/en/results-playback';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

import { useDietAssessmentScore } from '../shared/use-diet-assessment-score';
import { VerticalStoryInformationPage } from './VerticalStoryInformationPage';

/** The last page of the story. Says how the programme builds on the member's current diet. */
export function FinalPage() {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const hasSeenStory = useUserHasSeenDietAssessmentResults();
  const eatsVeryWell = calculateFeedbackType(useDietAssessmentScore()) === 'excellent';

  const leave = () => {
    if (!hasSeenStory) {
      const event_type = ParticipantEventKey.PlaybackDietAssessmentResults;
      void dispatch(submitParticipantEvent({ event_type, source: 'results_playback' }));
    }
    navigation.goBack();
  };
  return (
    <>
      <VerticalStoryInformationPage
        image={dietFeedbackPlayback05}
        introText={t('results-playback.da-playback.page-five.intro')}
        titleText={t(`results-playback.da-playback.page-five.title-${eatsVeryWell ? 'high' : 'low'}`)}
        bodyText={t('results-playback.da-playback.page-five.body')}
      />
      <DSButton
        variant="primary"
        size="xl"
        text={t(hasSeenStory ? 'results-playback.done' : 'results-playback.cta-complete')}
        onPress={leave}
      />
    </>
  );
}
