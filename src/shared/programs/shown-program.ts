import { createContext, use } from 'react';

import { openProgram, type ProgramState } from '~/store/slices/program';
import { useAppDispatch, useAppSelector } from '~/store/store';

/** For a card that shows another programme than the one in the store, or may do so. */
export const ShownProgram = createContext<ProgramState | undefined>(undefined);

export function useProgramSelector<Value>(select: (state: { program: ProgramState }) => Value): Value {
  const program = use(ShownProgram);
  return useAppSelector((state) => select(program ? { program } : state));
}

/** Returns what puts it into the store, where all screens of a programme look for it. */
export function useOpenShownProgram() {
  const program = use(ShownProgram);
  const dispatch = useAppDispatch();
  return () => {
    if (program) dispatch(openProgram(program));
  };
}
