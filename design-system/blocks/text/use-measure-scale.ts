import { useFontScale } from '../../base/font-scale';
import { DEFAULT_MAX_FONT_SIZE_MULTIPLIER } from './text-style';

/** How much a fixed measure must grow to go on holding its text. */
export const useMeasureScale = () => Math.min(useFontScale(), DEFAULT_MAX_FONT_SIZE_MULTIPLIER);
