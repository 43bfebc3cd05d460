import { useWindowDimensions } from 'react-native';

const MOST = 280;

/** How high the photo stands above the meal that is being confirmed. */
export const useMealPhotoHeight = () => Math.min(useWindowDimensions().width, MOST);
