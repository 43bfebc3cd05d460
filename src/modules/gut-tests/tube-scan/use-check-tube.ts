import { CommonActions } from '@react-navigation/native';

import { analyticsService } from '~/analytics/classic/analytics-service';
import {
  calculateScanErrorType,
  type ScanErrorType,
  type TubeKind,
} from '~/domain/test-programme/tube-barcodes';
import { TaskScreenMode } from '~/shared/task-screens/task-screen-mode';
import { navigationRef, useAppRoute } from '~/utils/navigation';

import { tubeScans } from './tube-scans';

/** Returns what goes on to the test with the right tube, and gives what is wrong with any other. */
export function useCheckTube(kind: TubeKind) {
  const { testingCycle, testConfigurations, initialMode } = useAppRoute<'GutHealthTestScan'>().params;
  return (barcode: string, debugBarcode?: string): ScanErrorType | undefined => {
    const error =
      barcode === debugBarcode
        ? undefined
        : calculateScanErrorType({ kind, barcode, testingCycle, testConfigurations });
    if (error) {
      const event = { source: kind, error, testing_cycle: testingCycle, barcode };
      analyticsService.track({ type: 'wrong_tube_barcode_scanned', ...event });
    } else {
      openInstructions(kind, initialMode ?? TaskScreenMode.Incomplete);
    }
    return error;
  };
}

/** Puts them where the scanner and what led to it were. */
function openInstructions(kind: TubeKind, initialMode: number) {
  const { instructions, doneRoutes } = tubeScans[kind];
  const isDone = (name: string) => doneRoutes.some((route) => route === name);
  navigationRef.dispatch((state) => {
    const before = state.routes.filter(({ name }) => !isDone(name));
    const routes = [...before, { name: instructions, params: { initialMode } }];
    return CommonActions.reset({ ...state, routes, index: before.length });
  });
}
