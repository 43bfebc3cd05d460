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

/**
 * Checks the barcode on the box of a retest kit, and records the scan. Used for scanned and typed barcodes.
 */
export function useSubmitBoxBarcode() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { nullStartDateConfig: retest } = useTestConfig(useJournalViewingDateAsDate());
  const { onTaskSelected } = useOnJournalItemSelected();
  return {
    /** The part of the barcode after the dash, such as "BOX2". */
    suffix: retest?.barcode?.split('-')[1],
    isOwn: (barcode: string) => RETEST_BARCODE.test(barcode) && barcode === retest?.barcode,
    /**
     * Opens the set-up even if the scan can't be saved. The diary asks for the scan again, unless the member
     * chooses a date.
     */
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
