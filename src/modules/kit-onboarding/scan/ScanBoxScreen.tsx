import { useState } from 'react';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import { submitParticipantEvent } from '~/services/journal/participant-event-thunks';
import { openIntercomChat } from '~/shared/support/kiv-intercom';
import { ScannerScreen } from '~/shared/task-screens/ScannerScreen';
import { TaskScreenMode } from '~/shared/task-screens/task-screen-mode';
import { useParticipantEvents } from '~/shared/test-programme/use-participant-events';
import { selectStudyBarcode } from '~/store/slices/auth-selectors';
import { setUnsentKitBarcode } from '~/store/slices/task';
import { useAppDispatch, useAppSelector } from '~/store/store';
import '~/translations/en/kit-onboarding';
import { t } from '~/translations/i18n';
import { useAppNavigation, useAppRoute } from '~/utils/navigation';
import { within } from '~/utils/within';

import { leaveSteps } from '../leave-steps';
import { findBoxIssue, type ScanBoxIssue } from './box-barcode';
import { ScanBoxIssueModal } from './ScanBoxIssueModal';

const LONGEST_WAIT_MS = 10_000;

const failureTypes = { 'valid-barcode': 'incorrect_box', 'invalid-barcode': 'incorrect_barcode' } as const;

/** Asks the member to scan the barcode of their test kit. This shows that the kit has arrived. */
export function ScanBoxScreen() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const canHold = useAppRoute<'ScanBox'>().params?.canHold ?? false;
  const ownBarcode = useAppSelector(selectStudyBarcode);
  const { completedEvents } = useParticipantEvents();
  const [scanBoxIssue, setScanBoxIssue] = useState<ScanBoxIssue>();
  const [isSaving, setIsSaving] = useState(false);

  async function recordScan(value: string) {
    const event_type = ParticipantEventKey.BoxScanned;
    // If the member left before an earlier scan was confirmed, that scan may have been saved.
    if (completedEvents.some((event) => event.event_type === event_type && event.value === value)) return;
    const send = async () => {
      const result = await dispatch(submitParticipantEvent({ event_type, value }));
      if (submitParticipantEvent.fulfilled.match(result)) dispatch(setUnsentKitBarcode(undefined));
    };
    setIsSaving(true);
    // Keeps the barcode until it is saved, so that the member can continue. If necessary, it is sent again
    // with the test day.
    dispatch(setUnsentKitBarcode(value));
    await within(LONGEST_WAIT_MS, send());
    setIsSaving(false);
  }

  async function takeBarcode(barcode: string) {
    const issue = findBoxIssue(barcode, ownBarcode);
    setScanBoxIssue(issue);
    if (issue) {
      analyticsService.track({ type: 'scan_kit_failed', barcode_failure_type: failureTypes[issue] });
      return;
    }
    await recordScan(barcode);
    const params = { holdingEnabled: canHold, initialMode: TaskScreenMode.Incomplete };
    leaveSteps(navigation, ['ScanBox', 'KitTracking'], { name: 'SelectStudyStartDate', params });
  }

  return (
    <ScannerScreen
      miniTitle={t('scan-box.mini-title')}
      mainTitle={t('scan-box.main-title')}
      debugFakeBarcode="123456-BOX1"
      shouldShowManualEntryOption
      isDisabled={isSaving}
      isScanningDisabled={scanBoxIssue !== undefined}
      onBarcodeScanned={({ data }) => takeBarcode(data)}
      onCantScan={() => void openIntercomChat('scan_box_screen', 'chat')}
    >
      <ScanBoxIssueModal scanBoxIssue={scanBoxIssue} dismissModal={() => setScanBoxIssue(undefined)} />
    </ScannerScreen>
  );
}
