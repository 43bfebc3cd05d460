import { createSlice } from '@reduxjs/toolkit';

export type FavouritesState = object;

const initialState: FavouritesState = {};

export const favouritesSlice = createSlice({ name: 'favourites', initialState, reducers: {} });
