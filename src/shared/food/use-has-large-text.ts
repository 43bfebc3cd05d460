import { useFontScale } from 'design-system/base/font-scale';

const LARGE = 1.3;

/** Whether the member's text size is so large that texts designed for one line may need more. */
export const useHasLargeText = () => useFontScale() >= LARGE;
