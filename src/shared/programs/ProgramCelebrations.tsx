import { useEffect } from 'react';

import { onProgramUpdate } from '~/services/programs/update-user-program';

import { celebrateProgramUpdate } from './celebrate-program-update';
import { updateUserProgramAnalytics } from './update-user-program-analytics';

/** Celebrates what the member reaches in their programme, wherever in the app they did it. */
export function ProgramCelebrations() {
  useEffect(
    () =>
      onProgramUpdate((update) => {
        celebrateProgramUpdate(update);
        updateUserProgramAnalytics(update);
      }),
    [],
  );
  return null;
}
