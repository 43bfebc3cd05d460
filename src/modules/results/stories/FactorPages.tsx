import { DSButton, DSGrid, DSText } from 'design-system';
import { Fragment, memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import { findSpecimen } from '~/domain/test-programme/specimens';
import { submitParticipantEvent } from '~/services/journal/participant-event-thunks';
import { useGetFFQDietScoreQuery } from '~/services/monolith/diet-assessment';
import { useMicrobiomeScoreFromTestingCycle } from '~/shared/results/use-testing-history';
import { useParticipantEvents } from '~/shared/test-programme/use-participant-events';
import { selectUserAge, selectUserSexAtBirth } from '~/store/slices/auth-selectors';
import { useAppDispatch, useAppSelector } from '~/store/store';
import '~/translations/en/results-playback';
import { t } from '~/translations/i18n';
import { TaggedText } from '~/translations/TaggedText';

import type { PlaybackModule } from '../shared/factor-impact';
import { Separator } from '../shared/Separator';
import { useDietAssessmentScore } from '../shared/use-diet-assessment-score';
import { useUserHealthAssessment } from '../shared/use-user-health-assessment';
import { useYouToldUsSleep } from '../shared/use-you-told-us-sleep';
import { ContributingFactor } from './ContributingFactor';
import { ContributingFactorsTemplate } from './ContributingFactorsTemplate';
import {
  factorGroups,
  getFactorsInsideControl,
  getFactorsOutsideControl,
  getFactorsWithSomeControl,
} from './factors';
import { SectionTitle } from './SectionTitle';
import { storyTexts } from './story-texts';

// Pages of a results story that list the factors behind the result, by how much the member can change them.
// These components are memoised, so that turning a page or playing the animation doesn't re-render them.

interface Props {
  playbackModule: PlaybackModule;
}

export const FactorsOutsideControlPage = memo(function FactorsOutsideControlPage({ playbackModule }: Props) {
  const answers = useUserHealthAssessment();
  const sex = useAppSelector(selectUserSexAtBirth);
  const age = useAppSelector(selectUserAge);
  const factors = getFactorsOutsideControl(playbackModule, { answers, sex, age });
  return (
    <View style={styles.page}>
      <SectionTitle playbackModule={playbackModule} />
      <DSText typography="nantesH3Light" accessibilityRole="header">
        {t(storyTexts[playbackModule].outsideControl)}
      </DSText>
      <ContributingFactorsTemplate>
        {factors.map((factor) => (
          <ContributingFactor key={factor.factor} {...factor} playbackModule={playbackModule} />
        ))}
      </ContributingFactorsTemplate>
    </View>
  );
});

export const FactorsWithSomeControlPage = memo(function FactorsWithSomeControlPage({
  playbackModule,
}: Props) {
  const answers = useUserHealthAssessment();
  const { title, body } = storyTexts[playbackModule].someControl;
  return (
    <View style={styles.page}>
      <SectionTitle playbackModule={playbackModule} />
      <DSText typography="lotaH5Light" accessibilityRole="header">
        <TaggedText text={title} elements={{ bold: <DSText typography="lotaH5Regular" /> }} />
      </DSText>
      <DSText typography="p2Light">{t(body)}</DSText>
      <ContributingFactorsTemplate>
        {getFactorsWithSomeControl(playbackModule, answers).map((factor, index) => (
          <ContributingFactor key={index} {...factor} playbackModule={playbackModule} />
        ))}
      </ContributingFactorsTemplate>
    </View>
  );
});

export const FactorsInsideControlPage = memo(function FactorsInsideControlPage({ playbackModule }: Props) {
  const answers = useUserHealthAssessment();
  const dietScore = useDietAssessmentScore();
  const isDietKnown = useGetFFQDietScoreQuery().data !== undefined;
  const gutScore = useMicrobiomeScoreFromTestingCycle(1);
  const hasGutSample = findSpecimen('gut', useParticipantEvents().completedEvents) !== undefined;
  const { goodSleep, avgSleepLabel } = useYouToldUsSleep();
  const factors = getFactorsInsideControl(playbackModule, {
    answers,
    dietScore,
    gutScore,
    goodSleep,
    avgSleepLabel,
  }).filter(
    ({ factor, group }) =>
      (isDietKnown || factor !== 'diet-quality') && (hasGutSample || group !== 'coming-soon'),
  );
  const { insideControl, otherAreas } = storyTexts[playbackModule];

  return (
    <View style={styles.page}>
      <SectionTitle playbackModule={playbackModule} />
      <DSText typography="nantesH3Light" accessibilityRole="header">
        {t(insideControl)}
      </DSText>
      <ContributingFactorsTemplate shouldHideSeparator>
        {factorGroups.map((group) => {
          const members = factors.filter((factor) => factor.group === group);
          if (members.length === 0) return null;
          return (
            <Fragment key={group}>
              <Separator />
              <GroupHeading>{t(`results-playback.contributing-factors.${group}`)}</GroupHeading>
              {group === 'other-areas' ? <DSText typography="p2Light">{t(otherAreas)}</DSText> : null}
              {members.map(({ factor, label }) => (
                <ContributingFactor
                  key={factor}
                  factor={factor}
                  label={label}
                  playbackModule={playbackModule}
                  isClickable={group !== 'coming-soon'}
                />
              ))}
            </Fragment>
          );
        })}
      </ContributingFactorsTemplate>
    </View>
  );
});

const GroupHeading = ({ children }: { children: ReactNode }) => (
  <DSText typography="p2Regular" accessibilityRole="header">
    {children}
  </DSText>
);

const completionEvents = {
  bloodSugar: ParticipantEventKey.PlaybackBloodSugarResults,
  bloodFat: ParticipantEventKey.PlaybackBloodFatResults,
  microbiome: ParticipantEventKey.PlaybackMicrobiomeResults,
};

interface CompleteButtonProps extends Props {
  /** Leaves the story. */
  onEnd: () => void;
}

/** Ends the story and marks it as read. */
export function CompleteButton({ playbackModule, onEnd }: CompleteButtonProps) {
  const dispatch = useAppDispatch();
  const event_type = completionEvents[playbackModule];
  const isCompleted = useParticipantEvents().completedEventNames.has(event_type);
  const complete = () => {
    if (!isCompleted) void dispatch(submitParticipantEvent({ event_type, source: 'results_playback' }));
    onEnd();
  };
  return (
    <DSButton
      variant="primary"
      size="xl"
      text={t(isCompleted ? 'results-playback.done' : 'results-playback.cta-complete')}
      onPress={complete}
    />
  );
}

const styles = StyleSheet.create({ page: { gap: DSGrid[16] } });
