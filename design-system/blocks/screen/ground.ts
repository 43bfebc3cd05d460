import { createContext } from 'react';

import { DSColors } from '../tokens/colors';

/** The colour that a screen or a page of a story lies on, into which fades what scrolls. */
export const Ground = createContext<string>(DSColors.surfacePrimary);
