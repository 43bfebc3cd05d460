import { DSButton, DSGrid, DSText } from 'design-system';
import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { PlaybackModule } from '~/shared/results/factor-impact';
import { useDietAssessmentScore } from '~/shared/results/use-diet-assessment-score';
import { useMicrobiomeScoreFromTestingCycle } from '~/shared/results/use-testing-history';
import { useUserHealthAssessment } from '~/shared/results/use-user-health-assessment';
import { useYouToldUsSleep } from '~/shared/results/use-you-told-us-sleep';
import { selectUserAge, selectUserSexAtBirth } from '~/store/slices/auth-selectors';
import { useAppSelector } from '~/store/store';
import '~/translations/en/results-playback';
import { t } from '~/translations/i18n';
import { TaggedText } from '~/translations/TaggedText';

import { Separator } from '../shared/Separator';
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

// The pages of a results story that tell what lies behind the result, by how much of it the member can change.

interface Props {
  playbackModule: PlaybackModule;
}

export function FactorsOutsideControlPage({ playbackModule }: Props) {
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
}

export function FactorsWithSomeControlPage({ playbackModule }: Props) {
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
}

interface LastPageProps extends Props {
  /** The member has been to the end before. */
  isCompleted: boolean;
  onComplete: () => void;
}

export function FactorsInsideControlPage({ playbackModule, isCompleted, onComplete }: LastPageProps) {
  const answers = useUserHealthAssessment();
  const dietScore = useDietAssessmentScore();
  const gutScore = useMicrobiomeScoreFromTestingCycle(1);
  const { goodSleep, avgSleepLabel } = useYouToldUsSleep();
  const factors = getFactorsInsideControl(playbackModule, {
    answers,
    dietScore,
    gutScore,
    goodSleep,
    avgSleepLabel,
  });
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
      <DSButton
        variant="primary"
        size="xl"
        text={t(isCompleted ? 'results-playback.done' : 'results-playback.cta-complete')}
        onPress={onComplete}
      />
    </View>
  );
}

const GroupHeading = ({ children }: { children: ReactNode }) => (
  <DSText typography="p2Regular" accessibilityRole="header">
    {children}
  </DSText>
);

const styles = StyleSheet.create({ page: { gap: DSGrid[16] } });
