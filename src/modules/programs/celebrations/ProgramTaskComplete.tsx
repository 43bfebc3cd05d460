import { DSButton, DSGrid, DSImage, DSLinkButton, DSText } from 'design-system';
import { useIsLowWindow } from 'design-system/base/use-is-low-window';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import type { ProgramTask } from '~/domain/programs/program-levels';
import { CelebrationFrame } from '~/shared/app-modal/celebration/CelebrationFrame';
import { GrowingCircles } from '~/shared/app-modal/celebration/GrowingCircles';
import type { AppModalContentProps } from '~/shared/app-modal/modal-requests';
import { selectActiveLevel, selectActiveLevelIndex, selectActiveTask } from '~/store/slices/program';
import '~/translations/en/programs';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';
import { ProgramCompletionType, skipRerender } from '~/shared/programs/program-types';

import { programImages } from '../program-images';
import { ProgramTaskCard } from '../ProgramTaskCard';
import { useShowOverview } from '../use-show-overview';
import { useCompletionEvents } from './use-completion-events';

declare module '~/shared/app-modal/modal-requests' {
  interface AppModalInputs {
    /** The task that the member has just completed or skipped. */
    PROGRAM_TASK_COMPLETE: { task: ProgramTask };
  }
}

/** Celebrates the end of a task, and shows the next one. */
export function ProgramTaskComplete({ task, onClose }: AppModalContentProps<'PROGRAM_TASK_COMPLETE'>) {
  const navigation = useAppNavigation();
  const activeLevel = useSelector(selectActiveLevel, skipRerender);
  const level = 1 + (useSelector(selectActiveLevelIndex, skipRerender) ?? 0);
  const nextTask = useSelector(selectActiveTask);
  const isLesson = task.taskType === 'LEARN';
  const trackTap = useCompletionEvents({
    completion_type: isLesson ? ProgramCompletionType.Learn : ProgramCompletionType.Challenge,
    unlocked_title: nextTask?.taskAnalyticsName,
    current_level: level,
    next_level: level,
  });

  const showOverview = useShowOverview();
  const primaryText = t('programs.tasks.complete-modal.primary-cta');
  const openNextTask = () => {
    if (activeLevel && nextTask)
      navigation.navigate('ProgramTaskIntro', { levelId: activeLevel.levelId, taskId: nextTask.taskId });
    else showOverview();
    trackTap('primary_cta', primaryText);
    onClose();
  };
  const secondaryText = t('programs.tasks.complete-modal.secondary-cta');
  const close = () => {
    trackTap('secondary_cta', secondaryText);
    onClose();
  };

  return (
    <CelebrationFrame onEntered={showOverview}>
      <View style={styles.picture}>
        <GrowingCircles type="PROGRAM_TASK_COMPLETE" />
        <DSImage
          source={
            nextTask?.taskType === 'CHALLENGE' ? programImages.challengeComplete : programImages.learnComplete
          }
          resizeMode="contain"
          style={[styles.image, useIsLowWindow() && styles.smallImage]}
        />
      </View>
      <View style={styles.content}>
        <DSText
          typography="nantesH3Light"
          color="textInverse"
          textAlign="center"
          isMarkdownEnabled
          accessibilityRole="header"
        >
          {t(`programs.tasks.complete-modal.${isLesson ? 'learn' : 'challenge'}-title`)}
        </DSText>
        <DSText typography="p2Light" color="textInverse" textAlign="center" style={styles.body}>
          {t('programs.tasks.complete-modal.body')}
        </DSText>
        <View style={styles.card}>
          <ProgramTaskCard
            title={nextTask?.title}
            taskType={nextTask?.taskType ?? 'LEARN'}
            taskId={nextTask?.taskId ?? ''}
            levelId={activeLevel?.levelId ?? ''}
            status={nextTask?.status ?? 'IN_PROGRESS'}
            imageUrl={nextTask?.image?.src}
            isBorderVisible={false}
            shouldShowRightIcon={false}
            onPress={openNextTask}
          />
        </View>
        <DSButton variant="primary" size="l" text={primaryText} onPress={openNextTask} />
        <View style={styles.link}>
          <DSLinkButton
            size="l"
            text={secondaryText}
            color="textInverse"
            pressedColor="textQuaternary"
            onPress={close}
          />
        </View>
      </View>
    </CelebrationFrame>
  );
}

const styles = StyleSheet.create({
  picture: { alignItems: 'center', flexGrow: 1, justifyContent: 'center', width: '100%' },
  image: { height: 280, maxWidth: '100%', width: 342 },
  smallImage: { height: 160 },
  content: { alignItems: 'center', width: '100%' },
  body: { marginTop: DSGrid[24] },
  card: { marginBottom: DSGrid[40], marginTop: DSGrid[16], width: '100%' },
  link: { marginTop: DSGrid[8] },
});
