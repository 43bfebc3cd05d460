import { screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import {
  EVENTS,
  logTask,
  recordOnBadNetwork,
  turnHour,
  typeBarcode,
  type Recording,
  type Store,
} from 'test/bad-network';

import type { BloodSpotCard } from '~/domain/test-programme/blood-tests-of-day';
import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import { completeBloodSpotCard } from '~/shared/test-programme/blood-spot-cards';
import { setBloodSpotImage, setScannedBloodSpotBarcode, setSelectedBloodTest } from '~/store/slices/task';

import { BloodSpotCardCameraScreen } from './blood-spot-card/BloodSpotCardCameraScreen';
import { BloodTestMeasurementTimePickerScreen } from './blood-test/BloodTestMeasurementTimePickerScreen';
import { ResearchBloodTestCantScanBarcodeScreen } from './research-blood-test/research-sample-screens';
import {
  RetestResearchBloodTestCantScanBarcodeScreen,
  RetestResearchBloodTestMeasurementTimePickerScreen,
} from './research-blood-test/retest-screens';

const mockPhoto = { uri: 'http://localhost/cms/pictures/pre-defined-meals/oatmeal.jpeg' };
// `compressPhoto` needs a canvas, which the test environment doesn't have.
jest.mock('~/platform/images/compress-photo', () => ({ compressPhoto: async (uri: string) => uri }));
jest.mock('~/platform/photo-library', () => ({
  usePhotoLibraryPermission: () => ({ request: async () => 'granted' }),
  pickPhoto: async () => mockPhoto,
}));

const BARCODE = '123456789012';
const CARDS = { '/blood-spot-cards': 'Network error' };
const PHOTOS = { '/photos': 'Network error' };
const storedPhoto = { id: expect.any(String) };

const logBloodTest = (kind: BloodSpotCard['blood_test_type']) => async (store: Store) => {
  const now = { measured_at: new Date().toISOString(), measured_at_tz: 'UTC' };
  const dto = { ...now, blood_test_type: kind, blood_spot_card_type: 120, barcode: 'OLD' } as const;
  return { existingBloodSpotCard: await store.dispatch(completeBloodSpotCard({ dto })).unwrap() };
};

const recordings: Record<string, Recording> = {
  'a blood spot card': {
    member: 'ulla',
    screen: ['BloodTestMeasurementTimePicker', BloodTestMeasurementTimePickerScreen],
    gathered: [
      setSelectedBloodTest({ bloodTestType: 'DBS', timeAfterBreakfast: 120 }),
      setBloodSpotImage(mockPhoto),
      setScannedBloodSpotBarcode('CARD-1'),
    ],
    buttons: ['Confirm time'],
    told: { ...PHOTOS, ...CARDS },
    leadsTo: 'BloodTestPostSample',
    stored: { blood_test_type: 'DBS', barcode: 'CARD-1', spots_photo: storedPhoto },
    more: 1,
  },
  'another time of a blood test': {
    member: 'tessa',
    logged: logBloodTest('TASSO'),
    screen: ['BloodTestMeasurementTimePicker', BloodTestMeasurementTimePickerScreen],
    prepare: turnHour,
    buttons: ['Confirm time'],
    told: CARDS,
    leadsTo: 'JournalScreen',
    stored: { blood_test_type: 'TASSO', barcode: 'OLD' },
    more: 0,
  },
  'another photo of a blood spot card': {
    member: 'ulla',
    logged: logBloodTest('DBS'),
    screen: ['BloodSpotCardCamera', BloodSpotCardCameraScreen, { purpose: 'blood-spot-card-image' }],
    prepare: () => userEvent.click(screen.getByLabelText('Choose from your photos')),
    buttons: ['Confirm photo'],
    told: { ...PHOTOS, ...CARDS },
    leadsTo: 'DoYourBloodTest',
    stored: { barcode: 'OLD', spots_photo: storedPhoto },
    more: 0,
  },
  'another barcode of a blood test': {
    member: 'bella',
    logged: logBloodTest('NIGHTINGALE'),
    screen: ['ResearchBloodTestCantScanBarcode', ResearchBloodTestCantScanBarcodeScreen],
    prepare: () => typeBarcode('1234 5678 9012'),
    buttons: ['Submit barcode'],
    told: CARDS,
    leadsTo: 'DoYourBloodTest',
    stored: { barcode: BARCODE },
    more: 0,
  },
  'the blood sample of a retest': {
    member: 'erika',
    screen: [
      'RetestResearchBloodTestMeasurementTimePicker',
      RetestResearchBloodTestMeasurementTimePickerScreen,
    ],
    gathered: [setScannedBloodSpotBarcode(BARCODE)],
    buttons: ['Confirm time'],
    told: EVENTS,
    leadsTo: 'RetestResearchBloodTestPostSample',
    stored: { value: BARCODE, test_configuration_id: 'erika-test-2' },
    more: 1,
  },
  'another barcode for a retest': {
    member: 'erika',
    logged: logTask(ParticipantEventKey.TaskDoBloodTestResearch, 'erika-test-2'),
    screen: ['RetestResearchBloodTestCantScanBarcode', RetestResearchBloodTestCantScanBarcodeScreen],
    prepare: () => typeBarcode(BARCODE),
    buttons: ['Submit barcode'],
    told: EVENTS,
    leadsTo: 'DoBloodTestResearch',
    stored: { value: BARCODE, test_configuration_id: 'erika-test-2' },
    more: 0,
  },
};

it.each(Object.keys(recordings))('on a bad network, %s can be sent again without being saved twice', (what) =>
  recordOnBadNetwork(recordings[what]!),
);
