import { useWindowDimensions } from 'react-native';

const MOST = 280;

/** Height of the photo above the meal that is being confirmed. */
export const useMealPhotoHeight = () => Math.min(useWindowDimensions().width, MOST);
