import { useFocusEffect } from '@react-navigation/native';
import { DSButton, DSGrid, DSRenderHtml, FadeIn } from 'design-system';
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { analyticsService } from '~/analytics/classic/analytics-service';
import type { ProgramLevel } from '~/domain/programs/program-levels';
import { showAlert } from '~/platform/dialogs';
import {
  useEnrollUserToSpecificProgramVersionMutation,
  useGetUserProgramQuery,
} from '~/services/programs/endpoints';
import { Loaded, type Query } from '~/shared/lists/Loaded';
import {
  selectActiveLevelIndex,
  selectPatchUserProgramIsFetching,
  selectProgramBaseAnalyticsData,
  selectProgramHeaderItems,
  selectProgramInternalId,
  selectProgramLevels,
  selectProgramStatus,
  selectProgramVersion,
  selectUserProgramId,
} from '~/store/slices/program';
import '~/translations/en/programs';
import { t } from '~/translations/i18n';
import { getSupportedLocaleStringFromCurrentLanguage } from '~/translations/locale';
import { simpleStripHtmlTags } from '~/utils/format-text';
import { useAppNavigation } from '~/utils/navigation';

import { ProgramSheetScreen } from '../ProgramSheetScreen';
import { LevelBlock } from './LevelBlock';
import { OverviewBlock } from './OverviewBlock';
import { OverviewChips } from './OverviewChips';

/**
 * The main screen of a programme. Describes it before the start, and then shows its levels and the next task.
 */
export function ProgramOverviewScreen() {
  const navigation = useAppNavigation();
  const status = useSelector(selectProgramStatus);
  const activeLevelIndex = useSelector(selectActiveLevelIndex);
  const { title, imageUrl, timeEstimate, numberOfLevels } = useSelector(selectProgramHeaderItems);
  const [selectedLevel, selectLevel] = useSelectedLevel(activeLevelIndex);
  const trackTap = useOverviewEvents(selectedLevel);
  const startProgram = useStartProgram(trackTap);
  const levels = useFreshLevels();

  return (
    <ProgramSheetScreen
      imageUrl={imageUrl}
      title={title}
      goBack={() => {
        trackTap('back_button');
        navigation.goBack();
      }}
      info={
        <FadeIn fromOffsetY={-DSGrid[24]} style={styles.info}>
          <DSRenderHtml typography="nantesH1Light" color="textInverse" accessibilityRole="header">
            {title ?? ''}
          </DSRenderHtml>
          <OverviewChips
            timeEstimate={timeEstimate}
            numberOfLevels={numberOfLevels}
            selectedLevel={selectedLevel}
            onPressLevel={(index) => {
              trackTap('level_chip', { level_selected: index });
              selectLevel(index);
            }}
          />
        </FadeIn>
      }
      phase={status}
      sheetGap={DSGrid[32]}
      footer={
        status === 'NOT_STARTED' ? (
          <DSButton
            variant="primary"
            size="xl"
            text={t('programs.overview-screen.cta')}
            onPress={startProgram}
          />
        ) : null
      }
    >
      <View style={styles.sheet}>
        {status === 'NOT_STARTED' ? (
          <OverviewBlock />
        ) : (
          <Loaded query={levels} isPart>
            {() => <LevelBlock selectedLevelIndex={selectedLevel} />}
          </Loaded>
        )}
      </View>
    </ProgramSheetScreen>
  );
}

/**
 * Returns the level to show: the active one, unless the member has chosen another. Forgets that choice when
 * the active level changes.
 */
function useSelectedLevel(activeLevelIndex?: number) {
  const activeLevel = Math.max(0, activeLevelIndex ?? 0);
  const [choice, setChoice] = useState({ activeLevel, selected: activeLevel });
  const selected = choice.activeLevel === activeLevel ? choice.selected : activeLevel;
  return [selected, (index: number) => setChoice({ activeLevel, selected: index })] as const;
}

function useOverviewEvents(level_selected: number) {
  const program_state = useSelector(selectProgramStatus);
  const user_level = useSelector(selectActiveLevelIndex);
  const { numberOfLevels: total_program_levels } = useSelector(selectProgramHeaderItems);
  const base = useSelector(selectProgramBaseAnalyticsData);
  useEffect(() => {
    analyticsService.track({
      type: 'program_overview_screen_viewed',
      user_level,
      level_selected,
      total_program_levels,
      program_state,
      ...base,
    });
  }, [user_level, level_selected, total_program_levels, program_state, base]);

  return (tap_location: string, details?: { level_selected: number }) =>
    analyticsService.track({
      type: 'program_overview_screen_tapped',
      user_level,
      total_program_levels,
      program_state,
      tap_location,
      ...details,
      ...base,
    });
}

function useStartProgram(trackTap: (tapLocation: string) => void) {
  const navigation = useAppNavigation();
  const base = useSelector(selectProgramBaseAnalyticsData);
  const internalId = useSelector(selectProgramInternalId) ?? '';
  const version = useSelector(selectProgramVersion) ?? '';
  const { numberOfLevels = 1 } = useSelector(selectProgramHeaderItems);
  const firstLevelTitle = useSelector(selectProgramLevels)?.[0]?.title ?? '';
  const [enrol] = useEnrollUserToSpecificProgramVersionMutation();

  return async () => {
    trackTap('start_program');
    analyticsService.track({
      type: 'program_level_started',
      program_level: 1,
      program_level_name: simpleStripHtmlTags(firstLevelTitle),
      total_program_levels: numberOfLevels,
      user_program_completion: 0,
      ...base,
    });
    try {
      const locale = getSupportedLocaleStringFromCurrentLanguage();
      const { levels } = await enrol({ internalId, version, locale }).unwrap();
      const level = levels?.[0];
      const task = level?.tasks?.[0]?.task;
      if (!level || !task) throw new Error('The programme has no first task');
      navigation.navigate('ProgramTaskIntro', { levelId: level.level.id, taskId: task.id });
    } catch {
      showAlert({ title: 'Error', message: 'An unexpected error occurred. Please try again.' });
    }
  };
}

/**
 * Loads the programme again when the screen comes into focus, because some tasks are done elsewhere in the
 * app. Sends no request while a change is being saved. Returns the levels in the store, which each response
 * updates.
 */
function useFreshLevels(): Query<ProgramLevel[]> {
  const id = useSelector(selectUserProgramId);
  const isChanging = useSelector(selectPatchUserProgramIsFetching);
  const skip = !id || isChanging;
  const query = useGetUserProgramQuery(
    { id: id ?? '', locale: getSupportedLocaleStringFromCurrentLanguage() },
    { skip },
  );
  const { refetch } = query;
  useFocusEffect(
    useCallback(() => {
      if (!skip) void refetch();
    }, [skip, refetch]),
  );
  return { ...query, currentData: useSelector(selectProgramLevels) };
}

const styles = StyleSheet.create({ info: { gap: DSGrid[24] }, sheet: { paddingTop: DSGrid[8] } });
