import bloodSpotPreview from 'assets/images/tasks/task/do-blood-test/blood_test_preview.png';
import devicePreview from 'assets/images/tasks/task/do-blood-test-tasso/do_blood_test_tasso_preview.png';
import researchPreview from 'assets/images/tasks/task/do-research-blood-test/research_blood_test_2.png';
import { DSColors, DSScreen } from 'design-system';
import { useState } from 'react';
import type { ImageSourcePropType } from 'react-native';

import type { BloodSpotCard } from '~/domain/test-programme/blood-tests-of-day';
import { BloodTestType } from '~/domain/test-programme/study';
import { TASK_EDIT_DAY_LIMIT } from '~/domain/test-programme/task-edit-rules';
import { showActionSheet } from '~/platform/dialogs';
import { CompletedTaskContent } from '~/shared/task-screens/CompletedTaskContent';
import { HoldingPageContent } from '~/shared/task-screens/HoldingPageContent';
import { TaskScreenMode } from '~/shared/task-screens/task-screen-mode';
import { useCalcTaskScreenMode } from '~/shared/task-screens/use-calc-task-screen-mode';
import { useTaskTagLineLabel } from '~/shared/task-screens/use-task-tag-line-label';
import { selectIsGreaterThanXDaysPastStudyDate } from '~/store/slices/auth-selectors';
import { useAppSelector } from '~/store/store';
import '~/translations/en/blood-test-task';
import '~/translations/en/task-screens';
import { t } from '~/translations/i18n';
import { useAppNavigation, useAppRoute, type AppNavigation } from '~/utils/navigation';

import { BloodSpotCardStory } from '../blood-spot-card/BloodSpotCardStory';
import { DeviceStory } from '../collection-device/DeviceStory';
import { TubeScanRequest } from '../collection-device/TubeScanRequest';
import { ResearchBloodTestStory } from '../research-blood-test/ResearchBloodTestStory';
import { useEndWithBloodTestDay } from './use-end-with-blood-test-day';
import { useCurrentCard } from './use-current-card';

const images: Readonly<Record<BloodTestType, ImageSourcePropType>> = {
  TASSO: devicePreview,
  DBS: bloodSpotPreview,
  NIGHTINGALE: researchPreview,
};

/**
 * Shows the instructions of a blood test. Before the test day, and once the test is logged, shows an overview
 * page first.
 */
export function DoYourBloodTestScreen() {
  const navigation = useAppNavigation();
  const { params } = useAppRoute<'DoYourBloodTest'>();
  const { initialMode, holdingEnabled = true, existingBloodSpotCard } = params ?? {};
  const card = useCurrentCard(existingBloodSpotCard);
  const { mode } = useCalcTaskScreenMode({ initialMode, isDone: card !== undefined });
  const tagLineLabel = useTaskTagLineLabel(mode);
  useEndWithBloodTestDay(mode);
  // Keeps the kind of test. Closing the instructions clears it in the store, but they stay visible until they
  // have slid away.
  const [selectedKind] = useState(useAppSelector((state) => state.task.selectedBloodTest?.bloodTestType));
  const kind = card?.blood_test_type ?? selectedKind ?? BloodTestType.TASSO;
  const image = images[kind];
  const openInstructions = () =>
    navigation.push('DoYourBloodTest', {
      holdingEnabled: false,
      initialMode: mode,
      existingBloodSpotCard: card,
    });

  const getContent = () => {
    if (holdingEnabled && mode === TaskScreenMode.Completed && card) {
      return (
        <LoggedBloodTest card={card} kind={kind} image={image} onReviewInstructions={openInstructions} />
      );
    }
    if (holdingEnabled && mode === TaskScreenMode.Preview) {
      const title = t('blood-test-task.task-title');
      const ctaLabel = t('holding-page-content.preview-instructions');
      const page = { image, title, tagLineLabel, ctaLabel, ctaOnPress: openInstructions };
      return <HoldingPageContent storyInformationPageProps={page} />;
    }
    const instructions = { mode, tagLineLabel };
    if (kind === BloodTestType.DBS) return <BloodSpotCardStory {...instructions} />;
    if (kind === BloodTestType.NIGHTINGALE) {
      const openScanner = () => navigation.navigate('ResearchBloodTestBarcodeScanner');
      return <ResearchBloodTestStory {...instructions} onScan={openScanner} />;
    }
    // Unless the test is logged, members scan their tube before they see the instructions for the device.
    if (mode === TaskScreenMode.Completed) return <DeviceStory {...instructions} card={card} />;
    return <TubeScanRequest {...instructions} />;
  };
  return (
    <DSScreen scrollDisabled horizontalPadding={false}>
      {getContent()}
    </DSScreen>
  );
}

interface LoggedBloodTestProps {
  card: BloodSpotCard;
  kind: BloodTestType;
  image: ImageSourcePropType;
  onReviewInstructions: () => void;
}

function LoggedBloodTest({ card, kind, image, onReviewInstructions }: LoggedBloodTestProps) {
  const navigation = useAppNavigation();
  const isTestOver = useAppSelector((state) =>
    selectIsGreaterThanXDaysPastStudyDate(state, TASK_EDIT_DAY_LIMIT),
  );
  const showEdits = () => {
    const edits = editsOf[kind].map((edit) => cardEdits[edit]);
    showActionSheet({
      options: [...edits.map(({ label }) => t(label)), t('holding-page-content.action-sheet-option-cancel')],
      destructiveButtonIndex: edits.length,
      tintColor: DSColors.textPrimary,
      onPress: (index) => edits[index]?.open(navigation, card),
    });
  };
  return (
    <CompletedTaskContent
      completedAt={card.measured_at}
      image={image}
      title={t(
        kind === BloodTestType.NIGHTINGALE
          ? 'blood-test-task.holding-title-nightingale'
          : 'blood-test-task.holding-title',
      )}
      editLabel={isTestOver ? undefined : t('holding-page-content.edit-task')}
      onEdit={showEdits}
      onReviewInstructions={onReviewInstructions}
    />
  );
}

type OpenEdit = (navigation: AppNavigation, existingBloodSpotCard: BloodSpotCard) => void;

const cardEdits = {
  photo: {
    label: 'blood-test-task.edit-option-1',
    open: (navigation, existingBloodSpotCard) =>
      navigation.push('BloodSpotCardCamera', { existingBloodSpotCard, purpose: 'blood-spot-card-image' }),
  },
  cardBarcode: {
    label: 'blood-test-task.edit-option-2',
    open: (navigation, existingBloodSpotCard) =>
      navigation.push('BloodSpotBarcodeScanner', { existingBloodSpotCard }),
  },
  tubeBarcode: {
    label: 'blood-test-task.edit-option-2',
    open: (navigation, existingBloodSpotCard) =>
      navigation.push('ResearchBloodTestBarcodeScanner', { existingBloodSpotCard }),
  },
  time: {
    label: 'blood-test-task.edit-option-3',
    open: (navigation, existingBloodSpotCard) =>
      navigation.push('BloodTestMeasurementTimePicker', { existingBloodSpotCard }),
  },
  quantity: {
    label: 'blood-test-task.edit-option-4',
    open: (navigation) => navigation.push('BloodTestTassoQuantityPicker'),
  },
} as const satisfies Record<string, { label: string; open: OpenEdit }>;

/** The changes that members can make to a logged test. */
const editsOf: Readonly<Record<BloodTestType, readonly (keyof typeof cardEdits)[]>> = {
  TASSO: ['time', 'quantity'],
  DBS: ['photo', 'cardBarcode', 'time'],
  NIGHTINGALE: ['time', 'tubeBarcode'],
};
