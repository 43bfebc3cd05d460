import { createContext } from 'react';

import { DSColors } from '../tokens/colors';

/** The background colour behind the content. Scrollable areas fade into it at the bottom. */
export const BackgroundColor = createContext<string>(DSColors.surfacePrimary);
