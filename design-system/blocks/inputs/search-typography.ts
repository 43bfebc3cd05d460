import { Platform } from 'react-native';

/** On iPhones, browsers zoom in on fields with a smaller font, and don't zoom out again. */
export const searchTypography = Platform.OS === 'web' ? 'p2Regular' : 'p3Regular';
