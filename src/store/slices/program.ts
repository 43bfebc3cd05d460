import { createSelector, createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { ProgramLevel, ProgramTask } from '~/domain/programs/program-levels';
import { ProgramLevelStatus, ProgramStatus, ProgramTaskStatus } from '~/domain/programs/program-types';

interface ProgramOverviewItem {
  title?: string;
  imageUrl?: string;
  description?: string;
}

/** The member's programme, or another one that they have opened. */
export interface ProgramState {
  programStatus: ProgramStatus;
  /** Whether a change of the member's programme is being saved. */
  patchUserProgramIsFetching: boolean;
  programId?: string;
  /** Identical for all versions of the programme. */
  programInternalId?: string;
  programVersion?: string;
  /** May contain HTML. */
  programTitle?: string;
  programAnalyticsName?: string;
  programImageUrl?: string;
  programTimeEstimate?: string;
  programLockedOverviewDescription?: string;
  programUnlockedOverviewDescription?: string;
  programIntroVideo?: { url?: string; subtitlesUrl?: string };
  programTopicItems?: ProgramOverviewItem[];
  programAchievementItems?: ProgramOverviewItem[];
  programNumberOfLevels?: number;
  levels?: ProgramLevel[];
  userProgramId?: string;
  programStartedAt?: string;
}

const initialState: ProgramState = {
  programStatus: ProgramStatus.NOT_STARTED,
  patchUserProgramIsFetching: false,
};

export const programSlice = createSlice({
  name: 'program',
  initialState,
  reducers: {
    setProgram: (state, { payload }: PayloadAction<Partial<ProgramState>>) => ({ ...state, ...payload }),
    /** Replaces the whole state. */
    openProgram: (_state, { payload }: PayloadAction<ProgramState>) => payload,
    resetProgramState: () => initialState,
    setPatchUserProgramIsFetching(state, { payload }: PayloadAction<boolean>) {
      state.patchUserProgramIsFetching = payload;
    },
  },
});

export const { setProgram, openProgram, resetProgramState, setPatchUserProgramIsFetching } =
  programSlice.actions;

interface State {
  program: ProgramState;
}

export const selectProgramStatus = ({ program }: State) => program.programStatus;
export const selectProgramTitle = ({ program }: State) => program.programTitle;
export const selectUserProgramId = ({ program }: State) => program.userProgramId;
export const selectProgramId = ({ program }: State) => program.programId;
export const selectProgramInternalId = ({ program }: State) => program.programInternalId;
export const selectProgramVersion = ({ program }: State) => program.programVersion;
export const selectProgramIntroVideo = ({ program }: State) => program.programIntroVideo;
export const selectProgramLevels = ({ program }: State) => program.levels;
export const selectProgramStartedAt = ({ program }: State) => program.programStartedAt;
export const selectPatchUserProgramIsFetching = ({ program }: State) => program.patchUserProgramIsFetching;
export const selectProgramNumberOfLevels = ({ program }: State) => program.programNumberOfLevels;

/** Returns the properties that all analytics events of the programme contain. */
export const selectProgramBaseAnalyticsData = createSelector(
  ({ program }: State) => program.programAnalyticsName,
  selectProgramInternalId,
  selectProgramVersion,
  (program_title, program_internal_id, version = '') => {
    const [program_major_version, program_minor_version] = version.split('.');
    return { program_title, program_internal_id, program_major_version, program_minor_version };
  },
);

export const selectProgramHeaderItems = createSelector(
  selectProgramTitle,
  ({ program }: State) => program.programImageUrl,
  ({ program }: State) => program.programTimeEstimate,
  selectProgramNumberOfLevels,
  (title, imageUrl, timeEstimate, numberOfLevels) => ({ title, imageUrl, timeEstimate, numberOfLevels }),
);

export const selectProgramOverviewItems = createSelector(
  ({ program }: State) => program.programLockedOverviewDescription,
  ({ program }: State) => program.programTopicItems,
  ({ program }: State) => program.programAchievementItems,
  (overviewDescription, topics, achievements) => ({ overviewDescription, topics, achievements }),
);

const isActiveLevel = ({ status }: ProgramLevel) => status === ProgramLevelStatus.IN_PROGRESS;

export const selectActiveLevel = (state: State) => selectProgramLevels(state)?.find(isActiveLevel);

/** Returns the index from 0, or -1 if no level is in progress. */
export const selectActiveLevelIndex = (state: State) => selectProgramLevels(state)?.findIndex(isActiveLevel);

export const selectActiveTask = (state: State) =>
  selectActiveLevel(state)?.tasks.find(({ status }) => status === ProgramTaskStatus.IN_PROGRESS);

export const selectActiveLevelAndTaskIDs = createSelector(
  (state: State) => selectActiveLevel(state)?.levelId,
  (state: State) => selectActiveTask(state)?.taskId,
  (levelId, taskId) => ({ levelId, taskId }),
);

const isCompleted = ({ status }: ProgramTask) => status === ProgramTaskStatus.COMPLETED;

/** Returns the levels without their tasks. `levelProgress` is the share of completed tasks, from 0 to 1. */
export const selectLevelsOnly = createSelector(selectProgramLevels, (levels) =>
  levels?.map(({ levelId, title, status, tasks }) => ({
    levelId,
    title,
    status,
    levelProgress: tasks.length > 0 ? tasks.filter(isCompleted).length / tasks.length : 0,
  })),
);

export const selectProgramStartedCardItems = createSelector(
  selectProgramTitle,
  (state: State) => selectActiveLevel(state)?.name,
  (title, levelTitle) => ({ title, levelTitle }),
);

export const selectLevelByIndex = (index: number) => (state: State) => selectProgramLevels(state)?.[index];

export const selectLevelIndexById = (id: string) => (state: State) =>
  selectProgramLevels(state)?.findIndex(({ levelId }) => levelId === id);

export const selectTaskById = (levelId: string, taskId: string) => (state: State) =>
  selectProgramLevels(state)
    ?.find((level) => level.levelId === levelId)
    ?.tasks.find((task) => task.taskId === taskId);
