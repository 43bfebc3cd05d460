import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { PlainMeal } from '~/domain/meal/meal';
import type { MealType } from '~/domain/meal/meal-type';
import type { BloodTestType } from '~/domain/test-programme/study';
import type { TimeAfterBreakfast } from '~/domain/set-meals/blood-test-times';
import type { SetMealConfig } from '~/domain/set-meals/set-meal-config';

export interface SelectedBloodTest {
  timeAfterBreakfast: TimeAfterBreakfast;
  bloodTestType: BloodTestType;
  /** The diary day from which the test was opened, as a local date. */
  openedFor?: string;
}

/** Data that the screens of a test task collect until the last one sends it. */
export interface TaskState {
  /** Barcode of the scanned test kit. Removed once the backend has saved the scan. */
  unsentKitBarcode?: string;
  /** When the member ate the set meal. In ISO 8601 format. */
  selectedMeasurementTime?: string;
  selectedSetMealBarcode?: string;
  /** Share of the set meal that the member ate, where 1 is all of it. */
  setMealQuantityEaten?: number;
  selectedBloodTest?: SelectedBloodTest;
  /** Photos on the phone that haven't been sent yet. */
  bloodSpotImage?: { uri: string };
  scannedBloodSpotBarcodeImageUri?: string;
  scannedBloodSpotBarcode?: string;
  setMealType?: MealType;
  /** A logged set meal that the member is changing. */
  setMealToEdit?: PlainMeal;
  setMealConfig?: SetMealConfig;
}

const initialState: TaskState = {};

export const taskSlice = createSlice({
  name: 'task',
  initialState,
  reducers: {
    setUnsentKitBarcode(state, { payload }: PayloadAction<string | undefined>) {
      state.unsentKitBarcode = payload;
    },
    setTaskMeasurementTime(state, { payload }: PayloadAction<string>) {
      state.selectedMeasurementTime = payload;
    },
    clearTaskMeasurementTime(state) {
      delete state.selectedMeasurementTime;
    },
    setSelectedSetMealBarcode(state, { payload }: PayloadAction<string>) {
      state.selectedSetMealBarcode = payload;
    },
    clearSelectedSetMealBarcode(state) {
      delete state.selectedSetMealBarcode;
    },
    setSetMealQuantityEaten(state, { payload }: PayloadAction<number>) {
      state.setMealQuantityEaten = payload;
    },
    clearSetMealQuantityEaten(state) {
      delete state.setMealQuantityEaten;
    },
    setSelectedBloodTest(state, { payload }: PayloadAction<SelectedBloodTest>) {
      state.selectedBloodTest = payload;
    },
    clearSelectedBloodTest(state) {
      delete state.selectedBloodTest;
    },
    setBloodSpotImage(state, { payload }: PayloadAction<{ uri: string }>) {
      state.bloodSpotImage = payload;
    },
    clearBloodSpotImage(state) {
      delete state.bloodSpotImage;
    },
    setScannedBloodSpotBarcodeImage(state, { payload }: PayloadAction<string>) {
      state.scannedBloodSpotBarcodeImageUri = payload;
    },
    clearScannedBloodSpotBarcodeImage(state) {
      delete state.scannedBloodSpotBarcodeImageUri;
    },
    setScannedBloodSpotBarcode(state, { payload }: PayloadAction<string>) {
      state.scannedBloodSpotBarcode = payload;
    },
    clearScannedBloodSpotBarcode(state) {
      delete state.scannedBloodSpotBarcode;
    },
    setSetMealType(state, { payload }: PayloadAction<MealType>) {
      state.setMealType = payload;
    },
    setSetMealToEdit(state, { payload }: PayloadAction<PlainMeal | undefined>) {
      state.setMealToEdit = payload;
    },
    setSetMealConfig(state, { payload }: PayloadAction<SetMealConfig | undefined>) {
      state.setMealConfig = payload;
    },
  },
});

export const {
  setUnsentKitBarcode,
  setTaskMeasurementTime,
  clearTaskMeasurementTime,
  setSelectedSetMealBarcode,
  clearSelectedSetMealBarcode,
  setSetMealQuantityEaten,
  clearSetMealQuantityEaten,
  setSelectedBloodTest,
  clearSelectedBloodTest,
  setBloodSpotImage,
  clearBloodSpotImage,
  setScannedBloodSpotBarcodeImage,
  clearScannedBloodSpotBarcodeImage,
  setScannedBloodSpotBarcode,
  clearScannedBloodSpotBarcode,
  setSetMealType,
  setSetMealToEdit,
  setSetMealConfig,
} = taskSlice.actions;
