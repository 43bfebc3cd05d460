import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { ProgramLevel } from '~/domain/programs/program-levels';
import { ProgramLevelStatus, ProgramStatus, ProgramTaskStatus } from '~/domain/programs/program-types';

interface ProgramOverviewItem {
  title?: string;
  imageUrl?: string;
  description?: string;
}

/** The programme that the member looks at or is enrolled in. */
export interface ProgramState {
  programStatus: ProgramStatus;
  /** A change of the member's programme is on its way to the server. */
  patchUserProgramIsFetching: boolean;
  programId?: string;
  /** The same for every version of the programme. */
  programInternalId?: string;
  programVersion?: string;
  /** May hold HTML. */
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
    resetProgramState: () => initialState,
    setPatchUserProgramIsFetching(state, { payload }: PayloadAction<boolean>) {
      state.patchUserProgramIsFetching = payload;
    },
  },
});

export const { setProgram, resetProgramState, setPatchUserProgramIsFetching } = programSlice.actions;

interface State {
  program: ProgramState;
}

export const selectActiveLevel = ({ program }: State) =>
  program.levels?.find(({ status }) => status === ProgramLevelStatus.IN_PROGRESS);

export const selectActiveTask = (state: State) =>
  selectActiveLevel(state)?.tasks.find(({ status }) => status === ProgramTaskStatus.IN_PROGRESS);
