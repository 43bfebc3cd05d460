import { Camera } from 'expo-camera';

/** False if the member can only grant the permission in the phone's settings. */
export const canAskForCamera = async () => (await Camera.getCameraPermissionsAsync()).canAskAgain;
