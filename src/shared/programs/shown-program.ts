import { createContext, use } from 'react';

import { openProgram, type ProgramState } from '~/store/slices/program';
import { useAppDispatch, useAppSelector } from '~/store/store';

/** Provides a programme to a card that may not show the one in the store. */
export const ShownProgram = createContext<ProgramState | undefined>(undefined);

export function useProgramSelector<Value>(select: (state: { program: ProgramState }) => Value): Value {
  const program = use(ShownProgram);
  return useAppSelector((state) => select(program ? { program } : state));
}

/**
 * Returns a function that copies the card's programme to the store, where all screens of a programme read it.
 */
export function useOpenShownProgram() {
  const program = use(ShownProgram);
  const dispatch = useAppDispatch();
  return () => {
    if (program) dispatch(openProgram(program));
  };
}
