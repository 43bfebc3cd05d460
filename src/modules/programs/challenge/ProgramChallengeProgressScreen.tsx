import { DSButton, DSGrid, DSRenderHtml, DSRoundButton, DSText, FadeIn } from 'design-system';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppModal } from '~/shared/app-modal/AppModalProvider';
import { ProgramChallengeProgressInfo } from '~/shared/programs/ProgramChallengeProgressInfo';
import { useTimeUntilNext } from '~/shared/programs/use-time-until-next';
import '~/translations/en/programs';
import { t } from '~/translations/i18n';
import { simpleStripHtmlTags } from '~/utils/format-text';
import { useAppNavigation, useAppRoute } from '~/utils/navigation';

import { ProgramSheetScreen } from '../ProgramSheetScreen';
import { useRouteTask } from '../use-route-task';
import { useTaskEvents } from '../use-task-events';
import { useChallengeAction } from './challenge-actions';
import { ChallengeHistory } from './ChallengeHistory';

/** Shows the progress of a challenge, its description, and what has counted so far. */
export function ProgramChallengeProgressScreen() {
  const { levelId, taskId } = useAppRoute<'ProgramChallengeProgress'>().params;
  const navigation = useAppNavigation();
  const { openModal } = useAppModal();
  const task = useRouteTask({ levelId, taskId });
  const challenge = task?.taskType === 'CHALLENGE' ? task : undefined;
  const track = useTaskEvents({
    levelId,
    taskType: task?.taskType,
    title: task?.title ?? '',
    action: challenge?.challengeType,
  });
  const startChallenge = useChallengeAction(challenge ?? {});
  const isDoneForToday = useTimeUntilNext(challenge) !== undefined;
  useEffect(() => track('program_task_screen_viewed'), [track]);

  const trackTap = (tap_location: string, cta_title?: string) =>
    track('program_task_screen_tapped', {
      tap_location,
      user_challenge_completed: challenge?.progress?.current,
      cta_title,
    });
  const isFinished = task?.status === 'COMPLETED' || task?.status === 'SKIPPED';
  const ctaText = challenge?.ctaText || t('programs.challenge.progress-screen.cta-text');

  return (
    <ProgramSheetScreen
      imageUrl={task?.image?.src}
      sheetGap={DSGrid[8]}
      info={
        <FadeIn fromOffsetY={-DSGrid[24]} style={styles.info}>
          <ProgramChallengeProgressInfo levelId={levelId} taskId={taskId} />
        </FadeIn>
      }
      goBack={() => {
        trackTap('back_button');
        navigation.goBack();
      }}
      options={
        isFinished ? null : (
          <DSRoundButton
            size="m"
            variant="quinary"
            iconName="MenuHDotsCentre"
            accessibilityLabel={t('programs.challenge.progress-screen.options-label')}
            onPress={() => {
              trackTap('options_tapped');
              openModal({ type: 'PROGRAM_CHALLENGE_OPTIONS' });
            }}
          />
        )
      }
      footer={
        isFinished || !challenge || isDoneForToday ? null : (
          <DSButton
            variant="primary"
            size="xl"
            text={ctaText}
            onPress={() => {
              trackTap('primary_cta', simpleStripHtmlTags(ctaText));
              startChallenge();
            }}
          />
        )
      }
    >
      <View style={styles.sections}>
        <View style={styles.section}>
          <DSText typography="p1Regular" accessibilityRole="header">
            {t('programs.challenge.progress-screen.description-title')}
          </DSText>
          <DSRenderHtml typography="p2Light" color="textSecondary">
            {task?.description ?? ''}
          </DSRenderHtml>
        </View>
        <View style={styles.section}>
          <DSText typography="p1Regular" accessibilityRole="header">
            {t('programs.challenge.progress-screen.history-title')}
          </DSText>
          {challenge ? (
            <FadeIn>
              <ChallengeHistory task={challenge} levelId={levelId} />
            </FadeIn>
          ) : null}
        </View>
      </View>
    </ProgramSheetScreen>
  );
}

const styles = StyleSheet.create({
  info: { minHeight: 220 },
  sections: { gap: DSGrid[32], paddingTop: DSGrid[8] },
  section: { gap: DSGrid[8] },
});
