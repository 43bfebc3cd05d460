import { freemiumHome } from './freemium-home';
import { journal } from './journal';
import { notifications } from './notifications';

/** All other texts, loaded behind the splash: one line a feature. */
export const featureTexts = { ...freemiumHome, ...journal, ...notifications };
