import { ProgramStatus } from '~/domain/programs/program-types';
import type { RootState } from '~/store/root-reducer';
import { selectProgramStatus, selectUserProgramId } from '~/store/slices/program';

/** Of the programme that the member is in the middle of; nothing when there is none. */
export const selectActiveUserProgramId = (state: RootState) =>
  selectProgramStatus(state) === ProgramStatus.IN_PROGRESS ? selectUserProgramId(state) : undefined;
