import scanTubeBarcode from 'assets/images/tasks/task/scan-barcode/scan_tube_barcode.png';

import { StoryButtons } from '~/shared/task-screens/StoryButtons';
import type { TaskScreenMode } from '~/shared/task-screens/task-screen-mode';
import { TaskStory } from '~/shared/task-screens/TaskStory';
import { useOpenTubeScan } from '~/shared/task-screens/use-open-tube-scan';
import '~/translations/en/scan-tube';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

/**
 * Asks the member to scan their tube before they take blood. A sample in somebody else's tube would be lost.
 */
export function TubeScanRequest(instructions: { mode: TaskScreenMode; tagLineLabel?: string }) {
  const navigation = useAppNavigation();
  const openScan = useOpenTubeScan();
  return (
    <TaskStory
      {...instructions}
      onClose={navigation.popToTop}
      pages={[
        {
          image: scanTubeBarcode,
          miniTitle: t('testing-barcode-scan.instructions.blood-test.mini-title'),
          title: t('testing-barcode-scan.instructions.blood-test.title'),
          body: t('testing-barcode-scan.instructions.blood-test.body'),
          foot: (
            <StoryButtons
              confirm={{
                text: t('testing-barcode-scan.scan-barcode'),
                onPress: () => openScan('BloodTestTassoScan', instructions.mode),
              }}
            />
          ),
        },
      ]}
    />
  );
}
