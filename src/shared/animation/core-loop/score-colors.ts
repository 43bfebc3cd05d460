/** The colours of poor, fair, good and excellent scores. */
export const SCORE_COLORS = ['#E87B50', '#F8BD3B', '#52D18B', '#30BE70'];
