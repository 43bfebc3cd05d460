import { useState } from 'react';

import type { NpsType } from '~/store/slices/nps';

import { NPSModal } from './NPSModal';
import { useShouldShowNps } from './use-should-show-nps';

/** The survey that is due, what opens it, and the survey itself, which outlasts its being due. */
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
