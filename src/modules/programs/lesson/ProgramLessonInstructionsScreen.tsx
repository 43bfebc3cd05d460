import { DSGrid, DSImage, DSScreen, DSText, DSTextBlock, DSTopNavigation } from 'design-system';
import { Touchable } from 'design-system/base/Touchable';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { setHasSeenProgramLessonInstructions } from '~/store/slices/onboarding';
import { selectActiveLevel, selectActiveTask } from '~/store/slices/program';
import { useAppDispatch } from '~/store/store';
import '~/translations/en/programs';
import { t } from '~/translations/i18n';
import { useAppNavigation, useAppRoute } from '~/utils/navigation';

import tapBackward from 'assets/images/programs/tap-backward.png';
import tapForward from 'assets/images/programs/tap-forward.png';
import tapPause from 'assets/images/programs/tap-pause.png';

import { useTaskEvents } from '../use-task-events';

const instructions = [
  { picture: tapForward, number: 1 },
  { picture: tapPause, number: 2 },
  { picture: tapBackward, number: 3 },
] as const;

/** Explains how lessons work. Shown before the member's first lesson. */
export function ProgramLessonInstructionsScreen() {
  const { params } = useAppRoute<'ProgramLessonInstructions'>();
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  // The events contain the member's active level and task, even if the lesson is an earlier one.
  const track = useTaskEvents({
    levelId: useSelector(selectActiveLevel)?.levelId ?? '',
    taskType: 'LEARN',
    title: useSelector(selectActiveTask)?.taskAnalyticsName,
    rank: 'lesson_tutorial',
  });

  useEffect(() => void dispatch(setHasSeenProgramLessonInstructions(true)), [dispatch]);
  useEffect(() => track('program_task_screen_viewed'), [track]);

  const goBack = () => {
    track('program_task_screen_tapped', { tap_location: 'back_button' });
    navigation.goBack();
  };
  const cta = t('programs.lesson-instructions-screen.cta');
  const startLesson = () => {
    track('program_task_screen_tapped', { tap_location: 'primary_cta', cta_title: cta });
    navigation.replace('ProgramLessonContent', params);
  };

  return (
    <DSScreen
      backgroundColor="surfaceSecondary"
      stickyHeader={<DSTopNavigation colorVariant="transparent" back={goBack} />}
      stickyFooter={
        <Touchable accessibilityRole="button" onPress={startLesson}>
          <DSText typography="p2Regular" textAlign="center">
            {cta}
          </DSText>
        </Touchable>
      }
    >
      <Touchable accessible={false} onPress={startLesson} style={styles.body}>
        <DSTextBlock
          size="L"
          isCentered
          title={t('programs.lesson-instructions-screen.title')}
          body={t('programs.lesson-instructions-screen.subtitle')}
        />
        {instructions.map(({ picture, number }) => (
          <View key={number} style={styles.instruction}>
            <DSImage source={picture} resizeMode="contain" style={styles.picture} />
            <DSTextBlock
              size="S"
              isCentered
              title={t(`programs.lesson-instructions-screen.instruction-${number}-title`)}
              body={t(`programs.lesson-instructions-screen.instruction-${number}-body`)}
            />
          </View>
        ))}
      </Touchable>
    </DSScreen>
  );
}

const styles = StyleSheet.create({
  body: { alignItems: 'center', flex: 1, gap: DSGrid[24], paddingHorizontal: DSGrid[48] },
  instruction: { alignItems: 'center', gap: DSGrid[8] },
  picture: { height: DSGrid[56], width: DSGrid[56] },
});
