import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import { submitParticipantEvent } from '~/services/journal/participant-event-thunks';
import { afterInteractions } from '~/platform/deferred-work';
import { useOnJournalItemSelected } from '~/shared/test-programme/timeline/use-on-journal-item-selected';
import { useTestConfig } from '~/shared/test-programme/use-test-config';
import { useJournalViewingDateAsDate } from '~/store/slices/journal';
import { useAppDispatch } from '~/store/store';
import { useAppNavigation } from '~/utils/navigation';
import { within } from '~/utils/within';

const LONGEST_WAIT_MS = 10_000;
const RETEST_BARCODE = /^\d{6,7}-BOX\d$/;

/** What the scanner and the screen for typing do with the barcode of a retest's box. */
export function useSubmitBoxBarcode() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { nullStartDateConfig: retest } = useTestConfig(useJournalViewingDateAsDate());
  const { onTaskSelected } = useOnJournalItemSelected();
  return {
    /** Ends the number on the box of the retest that waits for its start. */
    suffix: retest?.barcode?.split('-')[1],
    isOwn: (barcode: string) => RETEST_BARCODE.test(barcode) && barcode === retest?.barcode,
    /** Goes on to the set-up also when the scan couldn't be recorded: the diary then asks for it again. */
    async submit(barcode: string) {
      const event_type = ParticipantEventKey.RetestScanned;
      const test_config_id = retest?.test_config_id;
      const scan = { event_type, value: barcode, test_config_id };
      await within(LONGEST_WAIT_MS, dispatch(submitParticipantEvent(scan)));
      if (!navigation.isFocused()) return;
      navigation.popToTop();
      afterInteractions(() => onTaskSelected(ParticipantEventKey.RetestMicrobiomeSelectStartDate, 'journal'));
    },
  };
}
