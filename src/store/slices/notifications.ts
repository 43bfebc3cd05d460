import { createSlice } from '@reduxjs/toolkit';

export type NotificationsState = object;

const initialState: NotificationsState = {};

export const notificationSlice = createSlice({ name: 'notification', initialState, reducers: {} });
