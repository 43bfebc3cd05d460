/** In hours. An average of at least this much counts as good sleep. */
export const GOOD_SLEEP_THRESHOLD = 7;

/** A body mass index of at least this much is listed as a factor. */
export const BMI_THRESHOLD = 25;

/** Diameters of the circles that show how much a factor affects a result. */
export const LARGEST_FACTOR = 23;
export const LARGE_FACTOR = 18;
export const MEDIUM_FACTOR = 14;
export const SMALL_FACTOR = 10;
export const SMALLEST_FACTOR = 7;

export const BAR_CHART_ELEMENT_HEIGHT = 130;
