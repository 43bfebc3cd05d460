import { useFontScale } from '../../base/font-scale';
import { DEFAULT_MAX_FONT_SIZE_MULTIPLIER } from './text-style';

/** Returns the factor by which a fixed size must grow, so that an enlarged text still fits. */
export const useMeasureScale = () => Math.min(useFontScale(), DEFAULT_MAX_FONT_SIZE_MULTIPLIER);
