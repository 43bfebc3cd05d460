/** Hours; who sleeps that long on average sleeps well. */
export const GOOD_SLEEP_THRESHOLD = 7;

/** From this body mass index on it is told as a factor of the results. */
export const BMI_THRESHOLD = 25;

/** The circles that show how much a factor weighs. */
export const LARGEST_FACTOR = 23;
export const LARGE_FACTOR = 18;
export const MEDIUM_FACTOR = 14;
export const SMALL_FACTOR = 10;
export const SMALLEST_FACTOR = 7;

export const BAR_CHART_ELEMENT_HEIGHT = 130;
