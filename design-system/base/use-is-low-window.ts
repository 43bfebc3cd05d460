import { useWindowDimensions } from 'react-native';

import { useFontScale } from './font-scale';

const LOW = 700;

/** Whether little can be read at once: on a small phone, or with large letters. There, air makes way. */
export const useIsLowWindow = () => useWindowDimensions().height / useFontScale() < LOW;
