import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { differenceInDays } from 'date-fns';
import { useCallback, useState } from 'react';

import { askForReview } from '~/platform/app-store/review';
import { afterInteractions } from '~/platform/deferred-work';
import { useGetMealsForDateQuery } from '~/services/journal/endpoints';
import { useAppModal } from '~/shared/app-modal/AppModalProvider';
import { NPSModal } from '~/shared/test-programme/nps-survey/NPSModal';
import { useShouldShowNps } from '~/shared/test-programme/nps-survey/use-should-show-nps';
import { selectNotifications } from '~/store/slices/notifications';
import type { NpsType } from '~/store/slices/nps';
import { useAppSelector } from '~/store/store';
import { newDateWithArgs } from '~/utils/dates';

const DAYS_OF_PEACE = 5;
const RECOMMENDS_US = 9;

/** Surveys that appear by themselves. The others appear after the member has saved a meal. */
const afterTests: readonly NpsType[] = ['PostTestNps', 'PostGutRetestNps'];

const isRecent = (rejectedAt: string | undefined, now = new Date()) =>
  rejectedAt !== undefined && differenceInDays(now, newDateWithArgs(rejectedAt)) <= DAYS_OF_PEACE;

/** Shows the survey that is due, once no message or other modal is open. */
export function JournalNpsModal() {
  const { npsType } = useShouldShowNps();
  const { justSavedMeal, resetJustSavedMeal } = useJustSavedMeal();
  const wasRejectedRecently = isRecent(useAppSelector((state) => state.nps.lastRejectedNpsDate));
  const [isVisible, setIsVisible] = useState(false);
  const { state: appModal } = useAppModal();
  // Hides the survey while another modal or screen is open, for example because the saved meal has completed
  // a challenge.
  const isFree = useIsFocused() && !appModal.isVisible;
  // Waits until the message about the saved meal has disappeared. A hint about favourites can open right after
  // the message, and would close a half-answered survey.
  const hasMessage = useAppSelector(selectNotifications) !== null;

  const isItsTime =
    npsType !== undefined &&
    !wasRejectedRecently &&
    !hasMessage &&
    (afterTests.includes(npsType) || justSavedMeal);
  useFocusEffect(
    useCallback(() => (isItsTime ? afterInteractions(() => setIsVisible(true)) : undefined), [isItsTime]),
  );

  // Keeps the survey mounted while it closes. An answer changes `npsType` at once.
  const [shownType, setShownType] = useState(npsType);
  if (npsType && npsType !== shownType) setShownType(npsType);
  if (!shownType) return null;
  return (
    <NPSModal
      key={shownType}
      type={shownType}
      isVisible={isVisible && isFree}
      dismissModal={(score) => {
        setIsVisible(false);
        resetJustSavedMeal();
        if (score !== undefined && score >= RECOMMENDS_US) void askForReview().catch(() => undefined);
      }}
    />
  );
}

/**
 * Returns whether a meal was added to today's diary since the diary was opened. Also true if today's meals
 * load later than that, and there is exactly one.
 */
function useJustSavedMeal() {
  const [today] = useState(() => new Date());
  const { data } = useGetMealsForDateQuery(today);
  const count = data?.length ?? 0;
  const [lastCount, setLastCount] = useState(count);
  const [justSavedMeal, setJustSavedMeal] = useState(false);
  if (count !== lastCount) {
    setLastCount(count);
    if (count === lastCount + 1) setJustSavedMeal(true);
  }
  return { justSavedMeal, resetJustSavedMeal: () => setJustSavedMeal(false) };
}
