import { useFontScale } from 'design-system/base/font-scale';

const LARGE = 1.3;

/** Whether the member reads in letters for which a line that was designed for one has too little room. */
export const useHasLargeText = () => useFontScale() >= LARGE;
