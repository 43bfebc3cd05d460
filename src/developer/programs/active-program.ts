import { ProgramStatus } from '~/domain/programs/program-types';
import type { RootState } from '~/store/root-reducer';
import { selectProgramStatus, selectUserProgramId } from '~/store/slices/program';

/** Returns the `userProgramId` of the member's programme if it is in progress. */
export const selectActiveUserProgramId = (state: RootState) =>
  selectProgramStatus(state) === ProgramStatus.IN_PROGRESS ? selectUserProgramId(state) : undefined;
