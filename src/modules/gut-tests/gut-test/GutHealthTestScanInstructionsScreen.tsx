import collected from 'assets/images/tasks/task/do-gut-health-test/gut_health_test_11.png';
import scanTubeBarcode from 'assets/images/tasks/task/do-gut-health-test/scan_tube.png';

import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import { GenericTaskScreen } from '~/shared/task-screens/GenericTaskScreen';
import { StoryButtons } from '~/shared/task-screens/StoryButtons';
import { TaskScreenMode } from '~/shared/task-screens/task-screen-mode';
import { TaskStory } from '~/shared/task-screens/TaskStory';
import { useOpenTubeScan } from '~/shared/task-screens/use-open-tube-scan';
import { useResetOption } from '~/shared/task-screens/use-reset-option';
import '~/translations/en/gut-health-test';
import '~/translations/en/scan-tube';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

import { GutTestStory } from './GutTestStory';
import { useOpenCollectionTime } from './use-open-collection-time';

/**
 * Starts the gut health test. The member scans the tube first, so that the sample goes into the right one.
 */
export function GutHealthTestScanInstructionsScreen() {
  const navigation = useAppNavigation();
  const openScan = useOpenTubeScan();
  const openCollectionTime = useOpenCollectionTime();
  const resetOption = useResetOption(navigation.goBack);
  return (
    <GenericTaskScreen
      participantEventKey={ParticipantEventKey.TaskDoGutHealthTest}
      image={scanTubeBarcode}
      completedImage={collected}
      holdingTitle={t('do-gut-health-test.holding-task-title')}
      editOptions={[
        resetOption,
        {
          label: t('do-gut-health-test.edit-task-option-2-update'),
          onPress: () => openCollectionTime('datetime'),
        },
      ]}
    >
      {({ mode, tagLineLabel }) =>
        mode === TaskScreenMode.Completed ? (
          <GutTestStory mode={mode} tagLineLabel={tagLineLabel} />
        ) : (
          <TaskStory
            mode={mode}
            tagLineLabel={tagLineLabel}
            onClose={navigation.popToTop}
            pages={[
              {
                image: scanTubeBarcode,
                miniTitle: t('testing-barcode-scan.instructions.gut-health-test.mini-title'),
                title: t('testing-barcode-scan.instructions.gut-health-test.title'),
                body: t('testing-barcode-scan.instructions.gut-health-test.body'),
                foot: (
                  <StoryButtons
                    confirm={{
                      text: t('testing-barcode-scan.scan-barcode'),
                      onPress: () => openScan('GutHealthTestScan', mode),
                    }}
                  />
                ),
              },
            ]}
          />
        )
      }
    </GenericTaskScreen>
  );
}
