import { Platform } from 'react-native';

/** For a field with smaller letters an iPhone’s browser enlarges the page, and leaves it so. */
export const searchTypography = Platform.OS === 'web' ? 'p2Regular' : 'p3Regular';
