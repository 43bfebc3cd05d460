import { createSlice } from '@reduxjs/toolkit';

export type TaskState = object;

const initialState: TaskState = {};

export const taskSlice = createSlice({ name: 'task', initialState, reducers: {} });
