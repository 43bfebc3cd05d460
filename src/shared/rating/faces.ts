// Eyes and mouths without the head, which is drawn as a disc behind them.
const EYES = 'M8.5 10h0.01m6.99 0h0.01';

export const NotGreatFaceInner = `${EYES}M8 17c1-2 2.400-3 4-3s3 1 4 3M7 7.500l3 1m7-1l-3 1`;
export const BadFaceInner = `${EYES}M8.500 16c1-1 2.200-1.500 3.500-1.500s2.500 .5 3.500 1.500`;
export const NeutralOKFaceInner = `${EYES}M8.500 15.500h7`;
export const GreatFaceInner = `${EYES}M8.500 14.500c1 1 2.200 1.500 3.500 1.500s2.500-.5 3.500-1.500`;
export const AmazingFaceInner = `${EYES}M7.500 14h9c-.3 2.500-2.100 4-4.500 4s-4.200-1.500-4.500-4z`;
