import { DSGrid, DSRoundButton, DSScreen } from 'design-system';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import { submitParticipantEvent } from '~/services/journal/participant-event-thunks';
import { DefaultUIMessageDismissTime, useMessage } from '~/shared/messages/use-message';
import { openIntercomChat } from '~/shared/support/kiv-intercom';
import { ScanKivBarcode } from '~/shared/task-screens/ScanKivBarcode';
import { TaskScreenMode } from '~/shared/task-screens/task-screen-mode';
import { useParticipantEvents } from '~/shared/test-programme/use-participant-events';
import { selectStudyBarcode } from '~/store/slices/auth-selectors';
import { useAppDispatch, useAppSelector } from '~/store/store';
import '~/translations/en/kit-onboarding';
import '~/translations/en/shared';
import { t } from '~/translations/i18n';
import { useAppNavigation, useAppRoute } from '~/utils/navigation';

import { leaveSteps } from '../leave-steps';
import { findBoxIssue, type ScanBoxIssue } from './box-barcode';
import { ScanBoxIssueModal } from './ScanBoxIssueModal';

const failureTypes = { 'valid-barcode': 'incorrect_box', 'invalid-barcode': 'incorrect_barcode' } as const;

/** Reads the barcode in the member's test kit, which shows that it has come. */
export function ScanBoxScreen() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const canHold = useAppRoute<'ScanBox'>().params?.canHold ?? false;
  const { top } = useSafeAreaInsets();
  const { addMessage } = useMessage();
  const ownBarcode = useAppSelector(selectStudyBarcode);
  const { completedEvents } = useParticipantEvents();
  const [scanBoxIssue, setScanBoxIssue] = useState<ScanBoxIssue>();
  const [isSaving, setIsSaving] = useState(false);
  const [attempt, setAttempt] = useState(1);

  async function recordScan(value: string) {
    const event_type = ParticipantEventKey.BoxScanned;
    // Who left before the answer came may scan again.
    if (completedEvents.some((event) => event.event_type === event_type && event.value === value))
      return true;
    setIsSaving(true);
    const result = await dispatch(submitParticipantEvent({ event_type, value }));
    setIsSaving(false);
    return submitParticipantEvent.fulfilled.match(result);
  }

  async function takeBarcode(barcode: string) {
    const issue = findBoxIssue(barcode, ownBarcode);
    setScanBoxIssue(issue);
    if (issue) {
      analyticsService.track({ type: 'scan_kit_failed', barcode_failure_type: failureTypes[issue] });
    } else if (await recordScan(barcode)) {
      if (!navigation.isFocused()) return;
      const params = { holdingEnabled: canHold, initialMode: TaskScreenMode.Incomplete };
      leaveSteps(['ScanBox', 'KitTracking'], { name: 'SelectStudyStartDate', params });
    } else {
      const message = { body: t('scan-box.not-saved') };
      addMessage({ messageType: 'TOAST', message, dismissAfter: DefaultUIMessageDismissTime });
      // The code may still be before the camera: it is taken again once the message could be read.
      setTimeout(() => setAttempt((number) => number + 1), DefaultUIMessageDismissTime);
    }
  }

  return (
    <DSScreen
      backgroundColor="surfaceInverse"
      statusBarStyle="light-content"
      scrollDisabled
      horizontalPadding={false}
    >
      <ScanKivBarcode
        key={attempt}
        miniTitle={t('scan-box.mini-title')}
        mainTitle={t('scan-box.main-title')}
        debugFakeBarcode="123456-BOX1"
        shouldShowManualEntryOption
        isDisabled={isSaving || scanBoxIssue !== undefined}
        onBarcodeScanned={({ data }) => void takeBarcode(data)}
        onCantScan={() => void openIntercomChat('scan_box_screen')}
      />
      <View style={[styles.back, { top: top + DSGrid[16] }]}>
        <DSRoundButton
          variant="quaternary"
          size="m"
          iconName="ArrowLeftSmallCentreAligned"
          accessibilityLabel={t('design-system.back-button.accessibility-label')}
          onPress={navigation.goBack}
        />
      </View>
      <ScanBoxIssueModal scanBoxIssue={scanBoxIssue} dismissModal={() => setScanBoxIssue(undefined)} />
    </DSScreen>
  );
}

const styles = StyleSheet.create({ back: { left: DSGrid[24], position: 'absolute' } });
