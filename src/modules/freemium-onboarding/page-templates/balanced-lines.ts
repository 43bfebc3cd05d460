import type { TextStyle } from 'react-native';

/** Browsers make the lines about as long as each other; phones don't know how. */
export const balancedLines = { textWrap: 'balance' } as TextStyle;
