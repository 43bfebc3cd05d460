import { journal } from './journal';

/** All other texts, loaded behind the splash: one line a feature. */
export const featureTexts = { ...journal };
