import { useState } from 'react';

import type { NpsType } from '~/store/slices/nps';

import { NPSModal } from './NPSModal';
import { useShouldShowNps } from './use-should-show-nps';

/**
 * Returns the type of the survey that is due, a function that opens it, and the survey itself. An open survey
 * stays open when it is no longer due.
 */
export function useOfferedSurvey() {
  const { npsType } = useShouldShowNps();
  const [openedType, setOpenedType] = useState<NpsType>();
  const [isOpen, setIsOpen] = useState(false);

  const openSurvey = () => {
    setOpenedType(npsType);
    setIsOpen(true);
  };
  const survey = openedType ? (
    <NPSModal key={openedType} type={openedType} isVisible={isOpen} dismissModal={() => setIsOpen(false)} />
  ) : null;
  return { npsType, openSurvey, survey };
}
