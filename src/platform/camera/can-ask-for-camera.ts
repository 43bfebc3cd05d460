import { Camera } from 'expo-camera';

/** False once only the phone's settings can change the answer. */
export const canAskForCamera = async () => (await Camera.getCameraPermissionsAsync()).canAskAgain;
