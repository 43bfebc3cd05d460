import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { PlainMeal } from '~/domain/meal/meal';
import type { MealType } from '~/domain/meal/meal-type';
import type { BloodTestType } from '~/domain/test-programme/study';
import type { TimeAfterBreakfast } from '~/domain/set-meals/blood-test-times';
import type { SetMealConfig } from '~/domain/set-meals/set-meal-config';

export interface SelectedBloodTest {
  timeAfterBreakfast: TimeAfterBreakfast;
  bloodTestType: BloodTestType;
  /** The day in the diary that it was opened from, as a local date. */
  openedFor?: string;
}

/** What the screens of a test task have gathered until the last of them sends it. */
export interface TaskState {
  /** Of a scan that couldn't be stored. */
  unsentKitBarcode?: string;
  /** When the set meal was eaten; ISO 8601. */
  selectedMeasurementTime?: string;
  selectedSetMealBarcode?: string;
  /** The share eaten: 1 is all of it. */
  setMealQuantityEaten?: number;
  selectedBloodTest?: SelectedBloodTest;
  /** Pictures on the phone, not yet sent. */
  bloodSpotImage?: { uri: string };
  scannedBloodSpotBarcodeImageUri?: string;
  scannedBloodSpotBarcode?: string;
  setMealType?: MealType;
  /** Already logged, and being changed. */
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
