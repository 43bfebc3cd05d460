import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

export interface AddFoodToDatabaseState {
  showAddNewItemInAFewStepsScreenSeen: boolean;
  /** Barcode of the scanned pack that wasn't found. */
  missingBarcode: string;
  /** URLs of the uploaded photos of the pack. `back` shows its nutrition table. */
  photos: { barcode: string; front: string; back: string; ingredients: string };
}

const initialState: AddFoodToDatabaseState = {
  showAddNewItemInAFewStepsScreenSeen: false,
  missingBarcode: '',
  photos: { barcode: '', front: '', back: '', ingredients: '' },
};

/** The food that the member is adding because its barcode wasn't found. */
export const addFoodToDatabaseSlice = createSlice({
  name: 'addFoodToDatabase',
  initialState,
  reducers: {
    missingBarcodeRead(state, { payload }: PayloadAction<string>) {
      state.missingBarcode = payload;
    },
    barcodePhotoSaved(state, { payload }: PayloadAction<string>) {
      state.photos.barcode = payload;
    },
    frontPhotoSaved(state, { payload }: PayloadAction<string>) {
      state.photos.front = payload;
    },
    backPhotoSaved(state, { payload }: PayloadAction<string>) {
      state.photos.back = payload;
    },
    ingredientsPhotoSaved(state, { payload }: PayloadAction<string>) {
      state.photos.ingredients = payload;
    },
    setAddNewItemInAFewStepsScreenSeen(state) {
      state.showAddNewItemInAFewStepsScreenSeen = true;
    },
    unsetAddNewItemInAFewStepsScreenSeen(state) {
      state.showAddNewItemInAFewStepsScreenSeen = false;
    },
  },
});

export const {
  missingBarcodeRead,
  barcodePhotoSaved,
  frontPhotoSaved,
  backPhotoSaved,
  ingredientsPhotoSaved,
  setAddNewItemInAFewStepsScreenSeen,
  unsetAddNewItemInAFewStepsScreenSeen,
} = addFoodToDatabaseSlice.actions;

interface State {
  addFoodToDatabase: AddFoodToDatabaseState;
}

export const selectFoodSubmissionData = (state: State) => state.addFoodToDatabase;
export const selectShowAddNewItemInAFewStepsScreenSeen = (state: State) =>
  state.addFoodToDatabase.showAddNewItemInAFewStepsScreenSeen;
