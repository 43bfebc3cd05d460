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

/**
 * Returns a function that checks the barcode of a tube. Opens the instructions if it is the right tube, and
 * returns the problem otherwise.
 */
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

/** Replaces the scanner, and the screens that led to it, with the instructions. */
function openInstructions(kind: TubeKind, initialMode: number) {
  const { instructions, doneRoutes } = tubeScans[kind];
  const isDone = (name: string) => doneRoutes.some((route) => route === name);
  navigationRef.dispatch((state) => {
    const before = state.routes.filter(({ name }) => !isDone(name));
    const routes = [...before, { name: instructions, params: { initialMode } }];
    return CommonActions.reset({ ...state, routes, index: before.length });
  });
}
