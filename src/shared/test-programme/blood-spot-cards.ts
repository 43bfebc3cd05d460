import { analyticsService } from '~/analytics/classic/analytics-service';
import type { BloodSpotCard } from '~/domain/test-programme/blood-tests-of-day';
import { dispatchMutation } from '~/services/base/dispatch-endpoint';
import { sendOnce } from '~/services/base/send-once';
import { taskApi } from '~/services/monolith/blood-spot-cards';
import { uploadImageThunk } from '~/services/monolith/photo-upload';
import { selectUsername } from '~/store/slices/auth-selectors';
import {
  clearBloodSpotImage,
  clearScannedBloodSpotBarcode,
  clearScannedBloodSpotBarcodeImage,
} from '~/store/slices/task';
import type { AppThunk } from '~/store/store';
import { getLocalDateFromDate, newDateWithArgs } from '~/utils/dates';
import { uuid } from '~/utils/uuid';

import { createTaskThunk } from './create-task-thunk';

const endpoints = taskApi.endpoints;

const uploadPhoto =
  (uri: string): AppThunk<Promise<{ id: string }>> =>
  async (dispatch) => {
    const { id } = await dispatch(uploadImageThunk({ id: uuid(), uri })).unwrap();
    return { id };
  };

/**
 * Clears the photos and the barcode of a blood sample. They are kept until the backend has saved the card, or
 * the member gives up the test.
 */
export const forgetBloodSample = (): AppThunk => (dispatch) => {
  dispatch(clearBloodSpotImage());
  dispatch(clearScannedBloodSpotBarcodeImage());
  dispatch(clearScannedBloodSpotBarcode());
};

const updateCard =
  (card: BloodSpotCard): AppThunk<Promise<BloodSpotCard>> =>
  async (dispatch) => {
    const stored = await dispatchMutation(dispatch, endpoints.updateBloodSpotCard.initiate(card));
    dispatch(forgetBloodSample());
    return stored;
  };

interface NewCard {
  dto: Omit<BloodSpotCard, 'id' | 'spots_photo' | 'barcode_photo'>;
  bloodSpotImageUri?: string;
  barcodeImageUri?: string;
}

/** Records a blood test that was taken. */
export const completeBloodSpotCard = createTaskThunk(
  'task/completeBloodSpotCard',
  async ({ dto, bloodSpotImageUri, barcodeImageUri }: NewCard, { dispatch, getState }) => {
    const spots_photo = bloodSpotImageUri ? await dispatch(uploadPhoto(bloodSpotImageUri)) : undefined;
    const barcode_photo = barcodeImageUri ? await dispatch(uploadPhoto(barcodeImageUri)) : null;
    const { blood_spot_card_type: time, blood_test_type: type, measured_at } = dto;
    const day = getLocalDateFromDate(newDateWithArgs(measured_at));
    const stored = await sendOnce([selectUsername(getState()), 'blood test', type, time, day], (id) => {
      const card = { ...dto, id, spots_photo, barcode_photo };
      return dispatchMutation(dispatch, endpoints.completeBloodSpotCard.initiate(card));
    });
    analyticsService.track({ type: 'blood_spot_completed', bloodspot_type: time });
    dispatch(forgetBloodSample());
    return stored;
  },
);

interface ChangedCard {
  /** The whole card, with the changes. */
  dto: BloodSpotCard;
}

/** Without a new photo of the barcode, the card keeps the one that it has. */
export const updateBloodSpotBarcode = createTaskThunk(
  'task/updateBloodSpotBarcode',
  async ({ dto, barcodeImageUri }: ChangedCard & { barcodeImageUri?: string }, { dispatch }) => {
    const barcode_photo = barcodeImageUri
      ? await dispatch(uploadPhoto(barcodeImageUri))
      : (dto.barcode_photo ?? null);
    return dispatch(updateCard({ ...dto, barcode_photo }));
  },
);

export const updateBloodSpotImage = createTaskThunk(
  'task/updateBloodSpotImage',
  async ({ dto, bloodSpotImageUri }: ChangedCard & { bloodSpotImageUri: string }, { dispatch }) => {
    const spots_photo = await dispatch(uploadPhoto(bloodSpotImageUri));
    return dispatch(updateCard({ ...dto, spots_photo }));
  },
);

export const updateBloodSpotMeasurementTime = createTaskThunk(
  'task/updateBloodSpotMeasurementTime',
  ({ dto }: ChangedCard, { dispatch }) => dispatch(updateCard(dto)),
);
