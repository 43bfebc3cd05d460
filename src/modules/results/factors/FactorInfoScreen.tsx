import {
  DSBorderRadius,
  DSColors,
  DSGrid,
  DSIcon,
  DSScreen,
  DSText,
  DSTopNavigation,
  Touchable,
} from 'design-system';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { useGetAssessmentsQuery } from '~/services/user-health-assessment/endpoints';
import { Loaded } from '~/shared/lists/Loaded';
import { useMicrobiomeScoreFromTestingCycle } from '~/shared/results/use-testing-history';
import { selectUserAge, selectUserSexAtBirth } from '~/store/slices/auth-selectors';
import { useAppSelector } from '~/store/store';
import '~/translations/en/results-playback';
import { t, translateDynamicKey } from '~/translations/i18n';
import { useAppNavigation, useAppRoute } from '~/utils/navigation';

import { getImpact, getImpactLabel, type PlaybackModule } from '../shared/factor-impact';
import { LeadToProfile } from '../shared/LeadToProfile';
import { useDietAssessmentScore } from '../shared/use-diet-assessment-score';
import { useUserHealthAssessment } from '../shared/use-user-health-assessment';
import { SectionTitle } from '../stories/SectionTitle';
import { describeFactor } from './describe-factor';
import { factorSections, type FactorPage } from './factor-words';

export function FactorInfoScreen() {
  const { params } = useAppRoute<'FactorInfo'>();
  return params ? <FactorInfo {...params} /> : <LeadToProfile />;
}

/**
 * For these factors, "You told us" contains data from the member's profile. For all others, it contains their
 * answers.
 */
const factorsOfProfile = ['age', 'sex-at-birth'];
/**
 * Sections that are shown even if the member's answers haven't loaded. For "You told us", `Loaded` shows the
 * state.
 */
const sectionsShownWithoutAnswers = new Set<string>(['you-told-us', 'science-says']);
/**
 * Factors whose pages don't need the member's answers, but use their profile, a score, or nothing personal.
 */
const factorsWithoutAnswer = new Set<string>([
  ...factorsOfProfile,
  'gut-microbiome-health',
  'diet-quality',
  'genetics',
  'people-interact',
]);

interface Props {
  factor: string;
  playbackModule: PlaybackModule;
}

/** Explains how a factor affects a result, and what the member can do about it. */
function FactorInfo({ factor, playbackModule }: Props) {
  const navigation = useAppNavigation();
  const track = useEffectEvent(() =>
    analyticsService.track({ type: 'factor_info_viewed', playback_module: playbackModule, factor }),
  );
  useEffect(() => track(), []);

  const page = useFactorPage(factor, playbackModule);
  const answers = useGetAssessmentsQuery();
  const isKnown = answers.currentData !== undefined || factorsWithoutAnswer.has(factor);
  return (
    <DSScreen
      headerBackgroundColor="surfaceSecondary"
      horizontalPadding={false}
      stickyHeader={<DSTopNavigation colorVariant="grey" close={navigation.goBack} />}
    >
      <View style={styles.header}>
        <SectionTitle playbackModule={playbackModule} />
        <DSText typography="lotaH5Light" accessibilityRole="header">
          {translateDynamicKey(`results-playback.contributing-factors.${factor}.info-title`, {
            defaultValue: '',
          })}
        </DSText>
        <View style={styles.impact}>
          <DSText typography="p4Light">{t(getImpactLabel(getImpact(playbackModule, factor)))}</DSText>
        </View>
      </View>
      <View style={styles.body}>
        {factorSections
          .filter((section) => page[section] && (isKnown || sectionsShownWithoutAnswers.has(section)))
          .map((section) => {
            const isAnswer = section === 'you-told-us' && !factorsOfProfile.includes(factor);
            const text = (
              <DSText typography="p2Light" color="textSecondary" isMarkdownEnabled>
                {page[section]}
              </DSText>
            );
            return (
              <View key={section} style={styles.section}>
                <View style={styles.headingRow}>
                  <DSText typography="p2Regular" accessibilityRole="header">
                    {t(`results-playback.contributing-factors.${section}`)}
                  </DSText>
                  {isAnswer && page.edit && answers.currentData ? <AddEditButton {...page.edit} /> : null}
                </View>
                {isAnswer ? (
                  <Loaded query={answers} isPart>
                    {() => text}
                  </Loaded>
                ) : (
                  text
                )}
              </View>
            );
          })}
      </View>
    </DSScreen>
  );
}

function useFactorPage(factor: string, playbackModule: PlaybackModule): FactorPage {
  return describeFactor(factor, playbackModule, {
    assessment: useUserHealthAssessment(),
    age: useAppSelector(selectUserAge),
    sex: useAppSelector(selectUserSexAtBirth),
    microbiomeScore: useMicrobiomeScoreFromTestingCycle(1),
    dietScore: useDietAssessmentScore(),
  });
}

const pills = {
  add: { color: 'textFailure', icon: 'Plus' },
  edit: { color: 'textSecondary', icon: 'EditLeft' },
} as const;

function AddEditButton({ screen, editMode }: NonNullable<FactorPage['edit']>) {
  const navigation = useAppNavigation();
  const { color, icon } = pills[editMode];
  return (
    <Touchable
      accessibilityRole="button"
      hitSlop={DSGrid[12]}
      onPress={() => navigation.navigate(screen, { editMode })}
      style={({ pressed }) => [styles.pill, { borderColor: DSColors[color] }, pressed && styles.pressed]}
    >
      <DSText typography="p4Regular" color={color}>
        {t(`results-playback.edit.${editMode}`)}
      </DSText>
      <DSIcon name={icon} size="xs" color={color} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  header: {
    alignItems: 'flex-start',
    backgroundColor: DSColors.surfaceSecondary,
    gap: DSGrid[8],
    paddingBottom: DSGrid[24],
    paddingHorizontal: DSGrid[24],
  },
  impact: {
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius[4],
    justifyContent: 'center',
    minHeight: DSGrid[24],
    paddingHorizontal: DSGrid[8],
  },
  body: { gap: DSGrid[24], padding: DSGrid[24] },
  section: { gap: DSGrid[8] },
  headingRow: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between' },
  pill: {
    alignItems: 'center',
    borderRadius: DSBorderRadius.full,
    borderWidth: 1,
    flexDirection: 'row',
    gap: DSGrid[4],
    paddingHorizontal: DSGrid[12],
    paddingVertical: DSGrid[4],
  },
  pressed: { backgroundColor: DSColors.surfaceQuaternary },
});
